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

struct PlayerFlameData {
  FlameState PreviousState{}, CurrentState{};
  int Streak = 0, BestStreak = 0;  // days in a row
  bool NewRecord = false;
  DateTime Date;
  bool Recuperavel = false;       // the player can buy back a lost streak
  int SequenciaRecuperavel = 0;   // the length of that streak
  int QuantidadeDiasApagada = 0;  // for how many days the flame has been out
};
BOOST_DESCRIBE_STRUCT(PlayerFlameData, (),
                      (PreviousState, CurrentState, Streak, BestStreak, NewRecord, Date, Recuperavel,
                       SequenciaRecuperavel, QuantidadeDiasApagada))

PlayerFlameData ToDomain(const Wire::PlayerFlameModel&, DateTime received);

// Which of today's changes of the flame the player has yet to see.
enum class FlameAnimationState {
  ShouldAnimateForLogin,
  WaitingForPuzzleComplete,
  ShouldAnimateForPuzzleComplete,
  FinishedAllAnimations,
};

// A weaker flame is shown at the first visit of a day, and a stronger one after the first puzzle of a day.
struct PlayerFlameDomain {
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Flame.PlayerFlameDomain";

  void UpdateFlameData(const PlayerFlameData&, bool puzzleCompleted, DateTime today);
  // May be called only if there is flame data. The first call of a day starts that day's animations anew.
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
