#include "mirel/services/tutorial/GameFlagsService.h"

#include "pelto/database/Single.h"

namespace Mirel::Tutorial {

void GameFlagsService::LoadFlags() {
  FacebookGroup = FirstOrNew<FacebookGroupModalInfo>(Documents());
  GoToSocial = FirstOrNew<GoToSocialData>(Documents());
  GameplayBanner = FirstOrNew<Ads::GameplayBannerDomain>(Documents());
}

}
