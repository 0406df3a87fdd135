#pragma once
#include <optional>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"
#include "wire/Flame.h"

namespace Mirel::Flame {

// How the flame burns, as the server saw it on a day.
struct PlayerFlameData {
  Wire::FlameState PreviousState{}, CurrentState{};
  int Streak = 0, BestStreak = 0;  // days in a row
  bool NewRecord = false;
  DateTime Date;
  bool Recuperavel = false;  // a lost streak can be bought back
  int SequenciaRecuperavel = 0;
  int QuantidadeDiasApagada = 0;
};
BOOST_DESCRIBE_STRUCT(PlayerFlameData, (),
                      (PreviousState, CurrentState, Streak, BestStreak, NewRecord, Date, Recuperavel,
                       SequenciaRecuperavel, QuantidadeDiasApagada))

// What there is still to show of the flame today.
enum class FlameAnimationState {
  ShouldAnimateForLogin,
  WaitingForPuzzleComplete,
  ShouldAnimateForPuzzleComplete,
  FinishedAllAnimations,
};

// What the player has seen of his flame.
struct PlayerFlameDomain {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Flame.PlayerFlameDomain";

  Guid Id;
  std::optional<PlayerFlameData> LatestFlameData;
  int LatestStreak = -1;
  DateTime LatestLoginDate, LatestFirstPuzzleCompleteDate;
  Flame::FlameAnimationState FlameAnimationState{};
};
BOOST_DESCRIBE_STRUCT(PlayerFlameDomain, (),
                      (Id, LatestFlameData, LatestStreak, LatestLoginDate, LatestFirstPuzzleCompleteDate,
                       FlameAnimationState))

}
