#pragma once
#include <set>
#include <vector>

#include "server/calendar/Day.h"
#include "wire/Flame.h"

namespace Server {

// The rules of the flame. Each day with a daily puzzle adds one to the run and to the strength, up to three. Each day
// without one takes one from the strength. The run ends when the flame is out, and can be bought back for three days.
//
// All of it follows from the days that were played, in the order in which that happened. So a clock that is wrong for a
// few days takes nothing: once it is right, the days before count as they were.
struct Streak {
  // To be called first. Days that are missing because the clock was wrong on them are filled in.
  void Correct(Day today);

  void Play(Day);
  void PlayLate(Day);                  // the server hears of it only now
  void PlaySinceYesterday(Day today);  // one that was begun yesterday and ended today counts for both
  void Recover(Day);
  void DeclineRecovery(Day);

  int RunOn(Day) const;  // also when it has ended
  // Whether it is offered, and whether the offer is still good: it may have been left open for a week.
  bool CanRecover(Day day) const { return CanRecover(day, DaysToRecover); }
  bool TakesRecovery(Day day) const { return CanRecover(day, DaysToRecover + 7); }
  Wire::PlayerFlameModel On(Day) const;

  std::vector<Day> Played;  // each once
  int ClockBehind = 0;      // by how many days, if it was set back into those
  int ClockSetBack = 0;     // the same if it was set back to before the run; it may have been ahead until then
  std::set<Day> Recovered;
  Day DeclinedOn = 0;
  int BestRun = 0;
  Day BestOn = 0;    // when it was reached
  int PaidLast = 0;  // coins, for the last recovery

private:
  static constexpr int DaysToRecover = 3;

  struct State;
  void CorrectFirstDays(Day today);
  bool CorrectRepeatedDays(Day today);
  bool CanRecover(Day, int longest) const;
  State After(Day) const;
  State Lost(Day) const;
  void NoteBest(Day);
};
BOOST_DESCRIBE_STRUCT(Streak, (), (Played, ClockBehind, ClockSetBack, Recovered, DeclinedOn, BestRun, BestOn, PaidLast))

}
