/*
 * Turns a player's deed into progress on missions. `AdvanceMissions` builds a `Counter` for one
 * deed, and `std::visit` picks the overload for its type. XP goes to the seasons, the rest to the
 * fixed missions by name. These names must match the catalog, since progress under other names is
 * stored but never listed.
 */
#include "server/games/Games.h"
#include "server/missions/FixedMissions.h"
#include "server/missions/Missions.h"
#include "server/missions/Seasons.h"

namespace Server {

namespace {

constexpr int NightEnds = 4, MorningEnds = 7;  // hours of the day
constexpr int DaysOfAnOldPuzzle = 30;

struct Counter {
  void operator()(const Deeds::PuzzleEnded& puzzle) {
    // A lost puzzle counts for "sport" alone, while a won one can count for several missions.
    if (!puzzle.Won) return Fixed.CountOne("sport");

    if (auto mission = GameOf(puzzle.Slot.Game).Mission; !mission.empty()) Fixed.CountOne(mission);
    if (puzzle.Slot.Mode == Mode::Hard) Fixed.CountOne("hard");
    // The daily puzzle of day 100 counts from day 130 on.
    if (puzzle.Slot.IsDaily() && puzzle.Today - puzzle.Slot.Number >= DaysOfAnOldPuzzle) Fixed.CountOne("traveller");
    // By local time, hours 0 to 3 count for "owl" and 4 to 6 for "lark".
    if (Hour < MorningEnds) Fixed.CountOne(Hour < NightEnds ? "owl" : "lark");
  }
  void operator()(const Deeds::DayTargetMet& day) {
    Fixed.CountOne(day.Target == Wire::PrizeType::Estrela ? "star" : "calendar");
  }
  void operator()(const Deeds::XpEarned& gain) { Seasonal.AddXp(gain.Xp); }
  // The deed carries the whole standing, not a step, so the amount is raised to it instead of
  // counted up.
  void operator()(const Deeds::LevelReached& reached) { Fixed.RaiseTo("level", reached.Level); }
  void operator()(const Deeds::StreakGrew& streak) { Fixed.RaiseTo("flame", streak.Days); }
  void operator()(const Deeds::Followed& follows) { Fixed.RaiseTo("friends", follows.Following); }
  void operator()(const Deeds::ProgressSaved&) { Fixed.RaiseTo("saved", 1); }
  void operator()(const Deeds::ResultShared&) { Fixed.CountOne("share"); }
  void operator()(const Deeds::PostLiked&) { Fixed.CountOne("likes"); }
  void operator()(const Deeds::FriendJoined&) { Fixed.CountOne("invite"); }
  // Takes the deeds that no mission counts. Without it `std::visit` wouldn't compile; with it a
  // new type of deed is silently ignored until it gets an overload.
  void operator()(const auto&) {}

  FixedMissions Fixed;
  Seasons Seasonal;
  int Hour = 0;
};

}

void AdvanceMissions(const Call& call, const Player& player, const Deed& deed) {
  std::visit(Counter{{call, player}, {call, player}, call.Now.ToLocal().TimeOfDay().Hours()}, deed);
}

}
