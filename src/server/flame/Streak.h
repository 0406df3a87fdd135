#pragma once
#include "server/calendar/Day.h"
#include "wire/Flame.h"

namespace Server {

// The rules of the flame. Each day with a daily puzzle adds one to the run and to the strength, up to three. Each day
// without one takes one from the strength. The run ends when the flame is out, and can be bought back for three days.
struct Streak {
  // To be called first. If the clock was ahead, what was played then counts as yesterday's. If it is behind now, the
  // run waits until the clock is right again.
  void Correct(Day today);

  void Play(Day);
  void PlaySinceYesterday(Day today);  // one that was begun yesterday and ended today counts for both
  void Recover(Day);
  void DeclineRecovery(Day);

  bool CanRecover(Day) const;
  Wire::PlayerFlameModel On(Day) const;

  // What the first puzzle of a day changes.
  struct Past {
    int Run = 0, Strength = 0;
    Day LastPlayed = 0;
  };

  int Run = 0, BestRun = 0;
  Day LastPlayed = 0;
  int Strength = 0, StrengthBefore = 0;  // after and before the first puzzle of `LastPlayed`
  bool NewRecord = false;
  bool RecoveryDeclined = false;
  Day RecoveredOn = 0;
  Past Before;  // `LastPlayed`
  Past Ahead;   // as it was before a correction, which can't know which of the two clocks was wrong

private:
  bool CanTakeBack(Day lastPlayedBy) const { return Before.LastPlayed > 0 && Before.LastPlayed <= lastPlayedBy; }
  void TakeBack();
  void CatchUp();
};
BOOST_DESCRIBE_STRUCT(Streak::Past, (), (Run, Strength, LastPlayed))
BOOST_DESCRIBE_STRUCT(Streak, (),
                      (Run, BestRun, LastPlayed, Strength, StrengthBefore, NewRecord, RecoveryDeclined, RecoveredOn,
                       Before, Ahead))

}
