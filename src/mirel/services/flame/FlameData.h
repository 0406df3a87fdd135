#pragma once
#include "mirel/services/Mirel.h"
#include "wire/Flame.h"

namespace Mirel::Flame {

using Wire::FlameState;  // the states compare by their strength

inline constexpr int MaxFlameLevel = 3;
int LevelOf(FlameState);  // as the player reads it: 0 for a flame that is out

// The flame as screens show it.
struct FlameData {
  bool IsAcesa() const { return LevelOf(CurrentState) > 0; }  // it burns
  float ShareOfBestStreak() const { return BestStreak > 0 ? float(Streak) / float(BestStreak) : 0; }

  FlameState CurrentState{};
  int Streak = 0, BestStreak = 0;  // days in a row
};

// The flame with its latest change, which went from StartingState to CurrentState.
struct FlameAnimationData : FlameData {
  bool ChangedStates() const { return CurrentState != StartingState; }
  bool ManteveForte() const { return CurrentState == FlameState::Forte && !ChangedStates(); }  // it stayed strong

  FlameState StartingState{};
  bool ShouldAnimate = false;  // the player has yet to see the change
  bool ShowMilestone = false;
  bool NewRecord = false;
};

}
