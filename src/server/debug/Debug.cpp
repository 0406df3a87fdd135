/*
 * Lets a developer change a player's state directly: coins, experience, test groups, the creation
 * date, missions and linked accounts. `RegisterDebug` ties each endpoint to one handler. The
 * handlers that can refuse a request check it before they change anything, and the two grants also
 * recognise a repeated attempt, so that a resent call doesn't count twice.
 */
#include "server/debug/Debug.h"

#include "server/account/Players.h"
#include "server/api/Registry.h"
#include "server/coins/Wallet.h"
#include "server/config/TestGroups.h"
#include "server/levels/Experience.h"
#include "server/missions/FixedMissions.h"
#include "wire/api/DebugApiEndpoint.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

// Limits coins in both directions and experience upwards. In `GrantCoins` it also ensures that
// negating the amount can't overflow.
constexpr int LargestGrant = 1'000'000;

struct Grant {
  int Amount = 0;
};
BOOST_DESCRIBE_STRUCT(Grant, (), (Amount))

struct GroupChange {
  std::string Test;
  int Group = 0;
};
BOOST_DESCRIBE_STRUCT(GroupChange, (), (Test, Group))

struct CreationDate {
  DateTimeOffset Date;
};
BOOST_DESCRIBE_STRUCT(CreationDate, (), (Date))

struct ForcedMission {
  Guid Mission;
};
BOOST_DESCRIBE_STRUCT(ForcedMission, (), (Mission))

// A negative amount takes coins away.
Reply<> GrantCoins(const Player& player, const Grant& grant, Attempt attempt) {
  // A repetition gets an empty success and leaves the wallet alone.
  if (attempt.IsRepetition) return {};
  if (grant.Amount < -LargestGrant || grant.Amount > LargestGrant) return Refuse("The amount is out of range");

  Wallet wallet(player);
  // `Spend` takes the amount without its sign: a grant of -50 becomes `Spend(50)`, and it is
  // refused if the wallet holds less.
  if (grant.Amount >= 0)
    wallet.Add(grant.Amount);
  else if (!wallet.Spend(-grant.Amount))
    return Refuse("The wallet doesn't hold that amount");
  return {};
}

Reply<Wire::XpComputeResultModel> GrantXp(const Call& call, const Player& player, const Grant& grant, Attempt attempt) {
  if (grant.Amount < 0 || grant.Amount > LargestGrant) return Refuse("The amount is out of range");
  Experience experience(player);
  // A repetition adds nothing, but it still gets the description of the gain, because this call
  // has a result that the game needs.
  if (!attempt.IsRepetition) experience.Add(call, grant.Amount);
  return experience.DescribeGain(call, grant.Amount);
}

Wire::PlayerAbTestModel GetTestGroups(const Player& player) {
  // The stored number is the index, so the names must follow the order of `TestGroup`, and a new
  // group needs a name here too.
  constexpr const char* Names[] = {"Inactive", "A", "B", "C"};
  Wire::PlayerAbTestModel groups;
  for (auto test : TestGroups::Tests) {
    int number = int(TestGroups(player).In(test));
    groups.Grupos.push_back({.Identificador = std::string(test), .Nome = Names[number], .Numero = number});
  }
  return groups;
}

Reply<> SetTestGroup(const Player& player, const GroupChange& change) {
  if (std::ranges::count(TestGroups::Tests, change.Test) == 0) return Refuse("There is no such test");
  // The number must be checked before it is stored, since `GetTestGroups` later uses it as an
  // index into its four names.
  if (change.Group < 0 || change.Group > int(TestGroup::C)) return Refuse("There is no such group");
  TestGroups(player).Join(change.Test, TestGroup(change.Group));
  return {};
}

void OverrideCreatedDate(const Call& call, const Player& player, const CreationDate& creation) {
  // Converted to UTC, so the offset that came with the date doesn't matter.
  Players(call.Database).SetCreated(player, creation.Date.Utc());
}

Reply<> ForceSetToCollect(const Call& call, const Player& player, const ForcedMission& forced) {
  auto& catalog = MissionCatalog::Of(call).Missions;
  auto mission = std::ranges::find(catalog, forced.Mission, &Mission::Id);
  if (mission == catalog.end()) return Refuse("There is no such mission");

  FixedMissions missions(call, player);
  // Raises the progress to the goal that the mission has at this moment, as `Describe` reports it,
  // so the mission gets there without any play.
  missions.RaiseTo(mission->Name, missions.Describe(*mission).CurrentGoal.Value);
  return {};
}

// With the network as a template argument, each instance is a function of its own that can be
// registered directly, and the request needn't name the network.
template <Network Linked>
Wire::PlayerRefreshModel Unlink(const Call& call, const Player& player) {
  Players players(call.Database);
  players.SignOut(player, Linked);
  // The links are read after the sign-out, so the answer already lacks the removed one.
  return {players.Links(player), player.Id};
}

}

void RegisterDebug(Registry& registry) {
  using Wire::MirelApiEndpoint;
  registry.Add(Wire::DebugApiEndpoint::GrantCoins, GrantCoins);
  registry.Add(Wire::DebugApiEndpoint::GrantXp, GrantXp);
  registry.Add(Wire::DebugApiEndpoint::ForceSetToCollect, ForceSetToCollect);
  registry.Add(MirelApiEndpoint.PlayerAbGroups, GetTestGroups);
  registry.Add(MirelApiEndpoint.DebugSetGrupoTestAb, SetTestGroup);
  registry.Add(MirelApiEndpoint.DebugOverrideCreatedDate, OverrideCreatedDate);
  registry.Add(MirelApiEndpoint.UnlinkAppleDebug, Unlink<Network::Apple>);
  registry.Add(MirelApiEndpoint.UnlinkGooglePlayGamesDebug, Unlink<Network::GooglePlayGames>);
}

}
