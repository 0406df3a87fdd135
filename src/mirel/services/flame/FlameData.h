#pragma once
#include "mirel/services/Mirel.h"
#include "wire/Flame.h"

namespace Mirel::Flame {

using Wire::FlameState;  // a stronger flame is the greater value

inline constexpr int MaxFlameLevel = 3;
int LevelOf(FlameState);  // the number that the player sees; 0 if the flame is out

struct FlameData {
  bool IsAcesa() const { return LevelOf(CurrentState) > 0; }  // the flame burns
  float ShareOfBestStreak() const { return BestStreak > 0 ? float(Streak) / float(BestStreak) : 0; }

  FlameState CurrentState{};
  int Streak = 0, BestStreak = 0;  // days in a row
};

struct FlameAnimationData : FlameData {
  bool ChangedStates() const { return CurrentState != StartingState; }
  // The flame stayed strong.
  bool ManteveForte() const { return CurrentState == FlameState::Forte && !ChangedStates(); }

  FlameState StartingState{};
  bool ShouldAnimate = false;  // the player hasn't seen this change yet
  bool ShowMilestone = false;
  bool NewRecord = false;
};

}
