/*
 * Creates, finds and erases accounts, and gathers what a player gets at login. `Register`, and
 * `Recover` with a play-games code, end in `Open`, which gives the player a token and stores the
 * result. `Recover` with a token only looks the player up and returns the same token again.
 */
#include "server/handlers/Account.h"

#include "server/config/Config.h"
#include "server/handlers/Calendar.h"
#include "server/rules/Levels.h"
#include "server/rules/SignIn.h"
#include "server/store/Analytics.h"
#include "server/store/Players.h"

namespace Server {

namespace {

// A pointer to the member, so that the same constant serves to search the players and to set the
// link.
constexpr auto PlayGames = &Wire::LinkedNetworksModel::GooglePlayGamesId;

std::optional<std::string> PlayGamesAccount(std::string_view code) { return AccountBehind(code, "google"); }

Wire::PlayerRegisterModel Account(const Player& player, const Guid& token) {
  Wire::PlayerRegisterModel account;
  account.Id = player.Id;
  account.Token = token;
  account.LastAction = DateTimeOffset(player.LastAction, {});
  account.DateCreated = player.DateCreated;
  return account;
}

// The reply is made before the player is moved into the store. It is returned only if saving
// succeeds, so no client gets a token that wasn't stored.
Reply<Wire::PlayerRegisterModel> Open(Call& call, Player player) {
  auto token = player.GiveToken();
  auto account = Account(player, token);
  if (!call.Everyone.Save(std::move(player))) return Refuse("The account could not be stored");
  return account;
}

}

Reply<Wire::PlayerRegisterModel> Register(Call& call, const Registration& registration) {
  Player player;
  player.Id = Guid::Random();
  player.DateCreated = player.LastAction = call.Now;
  player.Statistics.Connected.WinsByMoves.emplace();
  player.Statistics.Hashtag.JogadasByTentativas.emplace();
  auto account = PlayGamesAccount(registration.GpgAuthCode);
  // An account that is already linked stays with its player, and the new player starts without a
  // link. The older one can be reached through `Recover`.
  if (account && !call.Everyone.WithAccount(PlayGames, *account)) player.Linked.*PlayGames = *account;
  return Open(call, std::move(player));
}

// A token decides alone: if it is unknown, the code isn't tried.
Reply<std::optional<Wire::PlayerRegisterModel>> Recover(Call& call, const Recovery& recovery) {
  if (recovery.RecoveryToken) {
    const auto* player = call.Everyone.WithToken(*recovery.RecoveryToken);
    return player ? std::optional(Account(*player, *recovery.RecoveryToken)) : std::nullopt;
  }
  auto account = PlayGamesAccount(recovery.GpgAuthCode);
  const auto* player = account ? call.Everyone.WithAccount(PlayGames, *account) : nullptr;
  if (!player) return std::nullopt;
  // Passes a copy, so the stored player changes only when `Open` saves it.
  return Open(call, *player);
}

Wire::PlayerLoginModel Login(const Call& call, Player& player, const Arrival& arrival) {
  Wire::PlayerLoginModel login;
  // Assigns just the base part of the reply, which holds the linked networks.
  static_cast<Wire::LinkedNetworksModel&>(login) = player.Linked;
  login.Id = player.Id;
  login.Config = ConfigFor(call, player);
  login.PlayerLevel = LevelOf(player.TotalXp);
  login.PlayerChama = player.Flame;
  login.PlayerCarteira = player.Wallet;
  login.PiggyBank = player.PiggyBank;
  login.PlayerPrizes = player.Prizes;
  login.PlayerStats = player.Statistics;
  login.Calendar = GetMonth(player, {arrival.DataDoPlayer});
  return login;
}

Wire::PlayerRefreshModel GetLinkedNetworks(const Player& player) { return {player.Linked, player.Id}; }

Wire::PlayerAbTestModel GetTestGroups(const Player&) { return {}; }  // nothing is being tried out

// The events go first. If that fails, the player is still there and the call can be repeated.
Reply<> EraseData(Call& call, const Player& player) {
  if (!call.Events.Erase(player.Id) || !call.Everyone.Erase(player.Id)) return Refuse("The data could not be erased");
  return {};
}

Wire::ConfigModel GetConfig(const Call& call, const Player& player) { return ConfigFor(call, player); }

}
