#include "mirel/services/social/Profiles.h"

#include "platform/text/Utf.h"

namespace Mirel::Social {

std::string GetArrobaUsername(const BaseProfile& profile, int characterLimit) {
  if (characterLimit < 1 || Utf16Length(profile.Username) <= characterLimit) return "@" + profile.Username;
  return fmt::format("@{}...", CutToUtf16(profile.Username, characterLimit));
}

}
