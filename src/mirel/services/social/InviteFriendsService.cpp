#include "mirel/services/social/InviteFriendsService.h"

#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/social/ProfileService.h"

namespace Mirel::Social {

LinkParameters InviteFriendsService::GetShareParameters() const {
  return {{"code", GetService<ProfileService>().Code},
          {"lang", GetService<Locale::LocaleService>().Locale().Language.Code}};
}

}
