/*
 * Creates, recovers, describes and erases players' accounts, and registers the calls and tables
 * for this. Register and Recover lead to a player and a token; Login takes a known player, notes
 * the visit and gathers the state kept by the other subjects into one answer. The structs are the
 * arguments of these calls, described to Boost so that their fields can be found by name. The
 * functions share their state through Players, on the call's database.
 */
#include "server/account/Account.h"

#include "server/Deeds.h"
#include "server/account/Consent.h"
#include "server/account/Players.h"
#include "server/account/SignIn.h"
#include "server/api/Registry.h"
#include "server/calendar/Calendar.h"
#include "server/coins/Wallet.h"
#include "server/config/Config.h"
#include "server/flame/Flame.h"
#include "server/levels/Experience.h"
#include "server/missions/FixedMissions.h"
#include "server/missions/Seasons.h"
#include "server/playtest/PlayTest.h"
#include "server/prizes/Prizes.h"
#include "server/puzzles/Statistics.h"
#include "server/social/Follows.h"
#include "server/social/PiggyBank.h"
#include "server/social/Profile.h"
#include "wire/Login.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

struct Registration {
  std::string GpgAuthCode;  // set if the player is signed in to the play-games network
};
BOOST_DESCRIBE_STRUCT(Registration, (), (GpgAuthCode))

struct Recovery {
  std::string GpgAuthCode;
  std::optional<Guid> RecoveryToken;  // the token in the device's keychain
};
BOOST_DESCRIBE_STRUCT(Recovery, (), (GpgAuthCode, RecoveryToken))

struct Arrival {
  DateTimeOffset DataDoPlayer;  // the date on the player's clock
  Guid Token;
};
BOOST_DESCRIBE_STRUCT(Arrival, (), (DataDoPlayer, Token))

// If this player's folder has lost its documents, the player keeps the account that was noted for the folder.
Wire::PlayerRegisterModel Register(const Call& call, const Registration& registration) {
  Players players(call.Database);
  // Tests whether a folder is set, not whether it has a name: the empty name stands for the first
  // player, and an unset one means that several players use the server.
  auto known = call.PlayerFolder ? players.InFolder(*call.PlayerFolder) : std::nullopt;
  if (known) return players.Describe(*known, players.GiveToken(*known));

  auto player = players.Create(call.Now);
  auto account = AccountBehind(registration.GpgAuthCode, "google");
  // A name that already has a player isn't linked again, so the new player starts without it, and
  // Recover with that account still finds the older one.
  if (account && !players.WithName(*account)) {
    players.Link(player, Network::GooglePlayGames, *account);
    // Follows Link, because a deed is announced only after it is stored.
    Announce(call, player, Deeds::ProgressSaved{});
  }
  return players.Describe(player, players.GiveToken(player));
}

std::optional<Wire::PlayerRegisterModel> Recover(const Call& call, const Recovery& recovery) {
  Players players(call.Database);
  // A token takes precedence over the network account. If it is unknown, the answer is empty, and
  // the account isn't tried instead.
  if (recovery.RecoveryToken) {
    auto player = players.WithToken(*recovery.RecoveryToken);
    if (!player) return {};
    // Hands back the token that the device sent, whereas recovery through an account gets its
    // token from GiveToken.
    return players.Describe(*player, *recovery.RecoveryToken);
  }
  auto account = AccountBehind(recovery.GpgAuthCode, "google");
  auto player = account ? players.WithName(*account) : std::nullopt;
  if (!player) return {};
  return players.Describe(*player, players.GiveToken(*player));
}

Wire::PlayerLoginModel Login(const Call& call, const Player& player, const Arrival& arrival) {
  Players players(call.Database);
  players.NoteLogin(player, call.Now);
  // Must run before Links is read below, so that a link made now is already in the answer.
  players.LinkWhatWasOffered(player, arrival.Token);
  // This note is what lets Register find the player by folder after the documents are lost.
  if (call.PlayerFolder) players.NoteFolder(player, *call.PlayerFolder);

  Wire::PlayerLoginModel login{players.Links(player)};
  login.Id = player.Id;
  login.Config = ConfigFor(call, player);
  login.PlayerLevel = Experience(player).Level();
  // Uses the player's date, as the calendar below does, because near midnight the server's day may
  // be another one.
  login.PlayerChama = Flame(player).On(DayOf(arrival.DataDoPlayer));
  login.PlayerCarteira = Wallet(player).Contents();
  login.PiggyBank = PiggyBank(player).Contents();
  login.PlayerPrizes = Prizes(player).Unclaimed();
  login.PlayerStats = Statistics(player).All();
  login.HasAchievementToCollect = !FixedMissions(call, player).ToCollect().empty();
  login.PlayerMission = Seasons(call, player).Ongoing();
  login.Calendar = MonthOf(call, player, arrival.DataDoPlayer.Date());
  login.PlayTest = PlayTestOffer(call);
  login.HasCreatedProfile = Profile(player).Exists();
  login.CurrentFollowers = Follows(player).CountFollowers();
  return login;
}

Wire::PlayerRefreshModel GetLinkedNetworks(const Call& call, const Player& player) {
  return {Players(call.Database).Links(player), player.Id};
}

void EraseData(const Call& call, const Player& player) { Players(call.Database).Erase(player); }

}

void RegisterAccount(Registry& registry) {
  using Wire::MirelApiEndpoint;
  registry.AddTables(Players::Tables);
  registry.ChangeTables(4, Players::ClosedTokens);
  registry.ChangeTables(5, Players::SignedOut);
  registry.ChangeTables(6, Players::SeveralNames);
  registry.ChangeTables(9, Players::AllTokensKept);
  registry.ChangeTables(10, Players::PlainNames);
  registry.ChangeTables(13, Players::Folders);
  registry.ChangeTables(14, Players::OfferedLinks);
  registry.ChangeTables(15, Players::OneNameOneGame);
  registry.AddTables(Consent::Tables);
  // Register and Recover take no Player, since they are the calls that lead to one. Login,
  // GetLinkedNetworks and EraseData get the player as an argument.
  registry.Add(MirelApiEndpoint.PlayerRegister, Register);
  registry.Add(MirelApiEndpoint.PlayerRecovery, Recover);
  registry.Add(MirelApiEndpoint.PlayerLogin, Login);
  registry.Add(MirelApiEndpoint.PlayerRefresh, GetLinkedNetworks);
  registry.Add(MirelApiEndpoint.PlayerEraseData, EraseData);
  registry.Add(MirelApiEndpoint.ConsentGet, GetConsent);
  registry.Add(MirelApiEndpoint.AcceptConsent, AcceptConsent);
  RegisterSignIn(registry);
}

}
