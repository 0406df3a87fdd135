/*
 * Lists missions, pays out claimed goals and announces shared results. Both kinds of claim pay
 * through `ClaimAndReward`, and only if the claim is new. The answer is then built from what the
 * tables hold about the last claim, so a repeated request can be answered without paying twice.
 */
#include "server/missions/Missions.h"

#include "server/api/Registry.h"
#include "server/coins/Wallet.h"
#include "server/levels/Experience.h"
#include "server/missions/FixedMissions.h"
#include "server/missions/Seasons.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

using Wire::ReceivableSourceId;

struct Choice {
  Guid Id;
};
BOOST_DESCRIBE_STRUCT(Choice, (), (Id))

int Sum(const std::vector<const Goal*>& goals, int Goal::* amount) {
  int sum = 0;
  for (const auto* goal : goals) sum += goal->*amount;
  return sum;
}

// The player gets the XP at once. The coins wait in the wallet, so that an ad can double them.
void ClaimAndReward(const Call& call, const Player& player, const std::vector<const Mission*>& missions,
                    ReceivableSourceId source) {
  // `Claim` has to run before `LastClaim`, which reads the marks it sets. The rewards below cover
  // just the goals of this claim.
  FixedMissions fixed(call, player);
  fixed.Claim(missions);
  auto goals = fixed.LastClaim();
  for (const auto* goal : goals) Badges(player).Award(call, goal->Badge);

  Experience experience(player);
  experience.Add(call, Sum(goals, &Goal::Xp));
  // Offers the same XP once more, for `GiveXpAgain` to take. A sum of 0 is stored too and replaces
  // an older offer.
  experience.OfferAgain(Sum(goals, &Goal::Xp));
  if (int coins = Sum(goals, &Goal::Coins); coins > 0) Wallet(player).AddReceivable(coins, source);
}

Wire::PlayerMissionsModel ListMissions(const Call& call, const Player& player) {
  return {FixedMissions(call, player).All(), Seasons(call, player).Current()};
}

// The game can't go on until a claim has succeeded. So if nothing is to collect, the answer repeats the last claim.
Reply<Wire::FixedMissionClaimResultModel> ClaimOne(const Call& call, const Player& player, const Choice& choice,
                                                   Attempt attempt) {
  const auto& all = MissionCatalog::Of(call).Missions;
  // Missions store no id. It is computed from the name of each mission until one matches.
  auto mission = std::ranges::find(all, choice.Id, &Mission::Id);
  if (mission == all.end()) return Refuse("There is no such mission");

  FixedMissions fixed(call, player);
  // Compares addresses, so `MissionCatalog::Of` must return the same catalog for the same call.
  bool isNew = !attempt.IsRepetition && std::ranges::count(fixed.ToCollect(), &*mission);
  if (isNew) ClaimAndReward(call, player, {&*mission}, ReceivableSourceId::Mission);

  // After a new claim this is the goal just paid, otherwise the one claimed before. With goals of
  // 5 and 10 and an amount of 7, a second claim repeats the goal of 5. With an amount of 3 and
  // nothing claimed, it is refused.
  const auto* goal = fixed.LastClaimed(*mission);
  if (!goal) return Refuse("This goal has not been reached");
  return Wire::FixedMissionClaimResultModel{
      .PlayerCarteira = Wallet(player).Contents(),
      .XpComputeResult = Experience(player).DescribeGain(call, goal->Xp),
      .PlayerAchievement = fixed.Describe(*mission),
      .UpdatedFixedMissions = fixed.TakeChanged(!isNew),
      .Reward = goal->Reward(call),
  };
}

// Claims one goal of each mission that is ready. A mission that has reached two goals needs a
// second request for the other.
Wire::FixedMissionClaimAllResultModel ClaimAll(const Call& call, const Player& player, Attempt attempt) {
  FixedMissions fixed(call, player);
  auto ready = fixed.ToCollect();
  bool isNew = !attempt.IsRepetition && !ready.empty();
  if (isNew) ClaimAndReward(call, player, ready, ReceivableSourceId::ClaimAllMissions);

  // Without a new claim these are the goals of the one before, which may have come through
  // `ClaimOne`.
  auto goals = fixed.LastClaim();
  Wire::FixedMissionClaimAllResultModel claim{
      .PlayerCarteira = Wallet(player).Contents(),
      .XpComputeResult = Experience(player).DescribeGain(call, Sum(goals, &Goal::Xp)),
      .UpdatedFixedMissions = fixed.TakeChanged(!isNew),
  };
  // A new claim has already awarded these badges. `Award` is called again for the description it
  // returns, so it must accept a badge that the player has.
  for (const auto* goal : goals) claim.Badges.push_back(Badges(player).Award(call, goal->Badge));
  return claim;
}

void CountShare(const Call& call, const Player& player) { Announce(call, player, Deeds::ResultShared{}); }

}

// Also adds the tables of the seasons, which `ListMissions` reads along with the fixed missions.
void RegisterMissions(Registry& registry) {
  using Wire::MirelApiEndpoint;
  registry.AddTables(FixedMissions::Tables);
  registry.AddTables(Seasons::Tables);
  registry.Add(MirelApiEndpoint.GetFixedMissions, ListMissions);
  registry.Add(MirelApiEndpoint.ClaimAchievement, ClaimOne);
  registry.Add(MirelApiEndpoint.ClaimAllAchievement, ClaimAll);
  registry.Add(MirelApiEndpoint.PuzzleShare, CountShare);
}

}
