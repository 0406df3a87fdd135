/*
 * Fetches lists of players from the server, by search text or as suggestions. Both calls hand
 * their request to `GetPlayerList` and return its task without waiting themselves.
 */
#include "mirel/services/social/FriendsService.h"

#include "mirel/services/social/ProfileService.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Social {

Task<ServiceResponse<ProfileList>> FriendsService::ProfileSearch(std::string text, int limit) {
  return GetPlayerList(&Api(), Wire::MirelApiEndpoint.ProfileSearch, {{"texto", text}, {"limit", limit}});
}

Task<ServiceResponse<ProfileList>> FriendsService::ProfileSuggestions() {
  return GetPlayerList(&Api(), Wire::MirelApiEndpoint.ProfileSuggestions);
}

}
