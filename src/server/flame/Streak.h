#pragma once
#include <set>

#include "server/calendar/Day.h"
#include "wire/Flame.h"

namespace Server {

// Each day with a daily puzzle adds one to the run, and one to the strength, which is at most three. Each day without
// one takes one from the strength. The run ends when the strength is 0, and can be bought back for three days. All
// results are computed from the days on which the player has played and those on which the flame was lit again.
struct Streak {
  void Play(Day day) { Played.insert(day); }
  void PlaySinceYesterday(Day today);  // the puzzle was begun yesterday and ended today, and counts for both days
  void Recover(Day day) { Recovered.insert(day); }
  void DeclineRecovery(Day day) { DeclinedOn = day; }

  // True for a week longer than the recovery is offered, because the player may leave the offer open.
  bool TakesRecovery(Day) const;
  Wire::PlayerFlameModel On(Day) const;

  std::set<Day> Played, Recovered;
  Day DeclinedOn = 0;
  int BestRun = 0;  // the best run in an older version, which didn't store the days

private:
  struct State;
  State After(Day) const;
};
BOOST_DESCRIBE_STRUCT(Streak, (), (Played, Recovered, DeclinedOn, BestRun))

}
