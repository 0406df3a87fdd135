#pragma once
#include <set>

#include "server/calendar/Day.h"
#include "wire/Flame.h"

namespace Server {

// The rules of the flame. Each day with a daily puzzle adds one to the run and to the strength, up to three. Each day
// without one takes one from the strength. The run ends when the flame is out, and can be bought back for three days.
//
// All of it is worked out from the days that were played and those on which the flame was lit again.
struct Streak {
  void Play(Day day) { Played.insert(day); }
  void PlaySinceYesterday(Day today);  // a puzzle that was begun yesterday and ended today counts for both
  void Recover(Day day) { Recovered.insert(day); }
  void DeclineRecovery(Day day) { DeclinedOn = day; }

  bool TakesRecovery(Day) const;  // for a week longer than it is offered, as the player may leave the offer open
  Wire::PlayerFlameModel On(Day) const;

  std::set<Day> Played, Recovered;
  Day DeclinedOn = 0;
  int BestRun = 0;   // reached in an older version, which didn't keep the days
  int PaidLast = 0;  // coins, for the last recovery

private:
  struct State;
  State After(Day) const;
};
BOOST_DESCRIBE_STRUCT(Streak, (), (Played, Recovered, DeclinedOn, BestRun, PaidLast))

}
