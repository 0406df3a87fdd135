/*
 * Converts the account that the server reports in a conflict into a `LoginAccount`, and that into
 * a `Player` for switching to it. The text helpers describe the linked networks.
 */
#include "mirel/services/signin/LoginAccount.h"

#include "mirel/services/values/Player.h"
#include "platform/text/Text.h"

namespace Mirel::Account {

LoginAccount LoginAccount::From(const Wire::PlayerOnConflictModel& other) {
  // The server's `ShouldRecover` decides whether the device has to change accounts, and the
  // caller's name is kept as that of the replaced account.
  return {.MustReboot = other.ShouldRecover,
          .AccountSummary = {.PuzzlesSolved = other.PuzzlesSolved,
                             .ChamaStreak = other.ChamaStreak,
                             .Coins = other.Coins,
                             .Level = other.Level,
                             .Token = other.Token,
                             .LastAction = other.LastAction,
                             .DateCreated = other.DateCreated,
                             .Id = other.Id},
          .Links = other,
          .NameOfReplaced = other.NameOfCaller};
}

// Fills in only the identity, the token and the dates. Progress such as coins and level stays in
// `AccountSummary`.
Player LoginAccount::GetPlayerFromAccountSummary() const {
  return {.Id = AccountSummary.Id,
          .AccountInfo = {AccountSummary.Id, AccountSummary.Token},
          .LastAction = DateTimeOffset(AccountSummary.LastAction),
          .DateCreated = DateTimeOffset(AccountSummary.DateCreated)};
}

std::string OrEmptyValue(const std::string& id) { return IsBlank(id) ? "[Empty]" : id; }

// A network without a link shows "[Empty]", so there are always four lines, each ending in a line
// break.
std::string ToString(const LinkedNetworkConnections& links) {
  return fmt::format("FacebookId : {}\nAppleId : {}\nPlayGamesId : {}\nGmailId : {}\n", OrEmptyValue(links.FacebookId),
                     OrEmptyValue(links.AppleId), OrEmptyValue(links.GooglePlayGamesId),
                     OrEmptyValue(links.GoogleSignInId));
}

}
