#include "mirel/services/flame/PlayerFlameDomain.h"

#include "wire/config/Config.h"

namespace Mirel::Flame {

using enum FlameAnimationState;

namespace {

// A value without a level becomes Unknown, except Apagada, which is kept.
FlameState Known(FlameState state) {
  return state == FlameState::Apagada || LevelOf(state) > 0 ? state : FlameState::Unknown;
}

bool HasWeakened(const PlayerFlameData& flame) {
  return flame.CurrentState != FlameState::Apagada && flame.CurrentState < flame.PreviousState;
}

bool HasGrownOrStayedStrong(const PlayerFlameData& flame) {
  // Forte counts even if PreviousState was Forte too.
  if (flame.CurrentState == FlameState::Forte) return true;
  return flame.CurrentState != FlameState::Apagada && flame.CurrentState > flame.PreviousState;
}

}

PlayerFlameData ToDomain(const Wire::PlayerFlameModel& flame, DateTime received) {
  return {
      .PreviousState = Known(flame.Anterior),
      .CurrentState = Known(flame.Atual),
      .Streak = flame.DiasAcesa,
      .BestStreak = flame.MelhorSequencia,
      .NewRecord = flame.NewRecord,
      .Date = received,
      .Recuperavel = flame.Recuperavel,
      .SequenciaRecuperavel = flame.SequenciaRecuperavel,
      .QuantidadeDiasApagada = flame.DiasApagada,
  };
}

void PlayerFlameDomain::UpdateFlameData(const PlayerFlameData& flame, bool puzzleCompleted, DateTime today) {
  LatestFlameData = flame;
  LatestStreak = flame.Streak;
  // The data is stored in any case, but only a waiting state moves on, so a second puzzle in
  // FinishedAllAnimations starts nothing.
  if (!puzzleCompleted || FlameAnimationState != WaitingForPuzzleComplete) return;

  LatestFirstPuzzleCompleteDate = today;
  FlameAnimationState = HasGrownOrStayedStrong(flame) ? ShouldAnimateForPuzzleComplete : FinishedAllAnimations;
}

FlameAnimationData PlayerFlameDomain::GetFlameAnimation(const Wire::ChamaConfigModel& config, DateTime today) {
  const auto& flame = LatestFlameData.value();
  // Any other date restarts the day, even an earlier one.
  if (today != LatestLoginDate) {
    LatestLoginDate = today;
    FlameAnimationState = ShouldAnimateForLogin;
  }
  // Without a weaker flame there is nothing to show at login, so the wait for a puzzle begins at
  // once.
  if (FlameAnimationState == ShouldAnimateForLogin && !HasWeakened(flame))
    FlameAnimationState = WaitingForPuzzleComplete;

  // With milestones 7 and 30, a streak of 7 counts and 8 does not.
  bool isMilestone = config.Milestones && std::ranges::count(*config.Milestones, flame.Streak);
  FlameAnimationData animation{{flame.CurrentState, flame.Streak, flame.BestStreak}};
  animation.StartingState = flame.PreviousState;
  animation.ShouldAnimate =
      FlameAnimationState == ShouldAnimateForLogin || FlameAnimationState == ShouldAnimateForPuzzleComplete;
  animation.ShowMilestone = animation.ShouldAnimate && isMilestone;
  animation.NewRecord = flame.NewRecord;
  return animation;
}

void PlayerFlameDomain::SetAnimated() {
  FlameAnimationState = FlameAnimationState == ShouldAnimateForLogin ? WaitingForPuzzleComplete : FinishedAllAnimations;
}

}
