/*
 * Answers two requests: one for the player's level, and one for XP that was offered a second time.
 * The second takes the stored offer, adds it through `Experience`, and then reports the gain along
 * with the fixed missions that changed.
 */
#include "server/levels/Levels.h"

#include "server/api/Registry.h"
#include "server/levels/Experience.h"
#include "server/missions/FixedMissions.h"
#include "server/missions/Seasons.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Server {

namespace {

struct Wish {
  int Xp = 0;
};
BOOST_DESCRIBE_STRUCT(Wish, (), (Xp))

Wire::PlayerLevelModel GetLevel(const Player& player) { return Experience(player).Level(); }

// The player gets at most the XP of the last puzzle or claim, and only once. A repetition gets the same answer again.
Reply<Wire::GiveMeXpResultModel> GiveXpAgain(const Call& call, const Player& player, const Wish& wish) {
  if (wish.Xp < 0) return Refuse("xp is negative", ApiResponseStatus::InputError);
  Experience experience(player);
  // The offer is used up whole: a wish for 30 out of 50 gives 30, and the other 20 are gone.
  int xp = std::min(wish.Xp, experience.TakeOffer());
  experience.Add(call, xp);

  bool isRepetition = xp == 0;
  auto gain = experience.DescribeGain(call, xp);
  // `DescribeGain` leaves the missions result blank for 0 XP, so a repetition has to fetch it
  // here.
  if (isRepetition) gain.MissionsResult = Seasons(call, player).LastGain();
  return Wire::GiveMeXpResultModel{std::move(gain), FixedMissions(call, player).TakeChanged(isRepetition)};
}

}

void RegisterLevels(Registry& registry) {
  registry.AddTables(Experience::Tables);
  registry.Add(Wire::MirelApiEndpoint.PlayerLevelGet, GetLevel);
  registry.Add(Wire::MirelApiEndpoint.PlayerGiveMeXp, GiveXpAgain);
}

}
