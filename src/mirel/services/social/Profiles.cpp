/*
 * Shortens usernames for display, counting length in UTF-16 units.
 */
#include "mirel/services/social/Profiles.h"

#include "platform/text/Utf.h"

namespace Mirel::Social {

std::string GetLimitedUsername(const BaseProfile& profile, int characterLimit) {
  if (Utf16Length(profile.Username) <= characterLimit) return profile.Username;
  // The dots come on top of the limit: with a limit of 5, "Marianne" becomes "Maria...".
  return CutToUtf16(profile.Username, characterLimit) + "...";
}

std::string GetArrobaUsername(const BaseProfile& profile, int characterLimit) {
  return "@" + (characterLimit < 1 ? profile.Username : GetLimitedUsername(profile, characterLimit));
}

}
