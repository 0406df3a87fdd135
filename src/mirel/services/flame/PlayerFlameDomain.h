#pragma once
#include <optional>

#include "mirel/services/flame/FlameData.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTime.h"

namespace Wire {
struct ChamaConfigModel;
}

namespace Mirel::Flame {

// How the flame burns, as the server saw it on a day.
struct PlayerFlameData {
  FlameState PreviousState{}, CurrentState{};
  int Streak = 0, BestStreak = 0;  // days in a row
  bool NewRecord = false;
  DateTime Date;
  bool Recuperavel = false;       // a lost streak can be bought back
  int SequenciaRecuperavel = 0;   // the length of that streak
  int QuantidadeDiasApagada = 0;  // days that the flame has been out
};
BOOST_DESCRIBE_STRUCT(PlayerFlameData, (),
                      (PreviousState, CurrentState, Streak, BestStreak, NewRecord, Date, Recuperavel,
                       SequenciaRecuperavel, QuantidadeDiasApagada))

PlayerFlameData ToDomain(const Wire::PlayerFlameModel&, DateTime received);

// What there is still to show of the flame today.
enum class FlameAnimationState {
  ShouldAnimateForLogin,
  WaitingForPuzzleComplete,
  ShouldAnimateForPuzzleComplete,
  FinishedAllAnimations,
};

// Decides when a change of the flame is shown: at the first visit of a day if it has weakened, and after the first
// puzzle of a day if it has grown or stayed at its strongest.
struct PlayerFlameDomain {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Flame.PlayerFlameDomain";

  void UpdateFlameData(const PlayerFlameData&, bool puzzleCompleted, DateTime today);
  // Needs flame data. The first call of a day starts that day's animations afresh.
  FlameAnimationData GetFlameAnimation(const Wire::ChamaConfigModel&, DateTime today);
  void SetAnimated();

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
