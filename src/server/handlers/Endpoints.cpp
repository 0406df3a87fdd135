/*
 * Finds the endpoint that answers a path. The table pairs each path with the function that handles
 * it, and the functions may differ in what they take and return, since `Endpoint` accepts them
 * all.
 */
#include "server/handlers/Endpoints.h"

#include "server/handlers/Account.h"
#include "server/handlers/Analytics.h"
#include "server/handlers/Calendar.h"
#include "server/handlers/Consent.h"
#include "server/handlers/Locale.h"
#include "server/handlers/News.h"
#include "server/handlers/Tutorials.h"
#include "wire/api/DovraApiEndpoint.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

const Endpoint* FindEndpoint(std::string_view path) {
  using Wire::DovraApiEndpoint, Wire::MirelApiEndpoint;
  // Being static, the table is built once, at the first call, and the pointers returned into it
  // stay valid afterwards.
  static const Endpoint endpoints[] = {
      {DovraApiEndpoint.CountryList, ListCountries},
      {DovraApiEndpoint.LanguageList, ListLanguages},
      {DovraApiEndpoint.TrackEvent, TrackEvents},

      {MirelApiEndpoint.ConsentGet, GetConsent},
      {MirelApiEndpoint.AcceptConsent, AcceptConsent},
      {MirelApiEndpoint.PlayerRegister, Register},
      {MirelApiEndpoint.PlayerRecovery, Recover},
      {MirelApiEndpoint.PlayerLogin, Login},
      {MirelApiEndpoint.PlayerRefresh, GetLinkedNetworks},
      {MirelApiEndpoint.PlayerAbGroups, GetTestGroups},
      {MirelApiEndpoint.PlayerEraseData, EraseData},

      {MirelApiEndpoint.ConfigGet, GetConfig},
      {MirelApiEndpoint.DailyPuzzleGet, GetMonth},
      {MirelApiEndpoint.NewsGet, GetNews},
      {MirelApiEndpoint.TutorialComplete, CompleteTutorial},
  };
  // The search runs from the top and needs the exact path, so of two lines with the same path only
  // the first would be found.
  const auto* found = std::ranges::find(endpoints, path, &Endpoint::Path);
  return found == std::end(endpoints) ? nullptr : found;
}

}
