#pragma once
#include "server/calendar/Day.h"
#include "wire/Flame.h"

namespace Server {

// The rules of the flame. Each day with a daily puzzle adds one to the run and to the strength, up to three. Each day
// without one takes one from the strength. The run ends when the flame is out, and can be bought back for three days.
struct Streak {
  void Play(Day);
  void Recover(Day);
  void DeclineRecovery(Day);

  bool CanRecover(Day) const;
  Wire::PlayerFlameModel On(Day) const;

  int Run = 0, BestRun = 0;
  Day LastPlayed = 0;
  int Strength = 0, StrengthBefore = 0;  // after and before the first puzzle of `LastPlayed`
  bool NewRecord = false;
  bool RecoveryDeclined = false;
  Day RecoveredOn = 0;
};
BOOST_DESCRIBE_STRUCT(Streak, (),
                      (Run, BestRun, LastPlayed, Strength, StrengthBefore, NewRecord, RecoveryDeclined, RecoveredOn))

}
