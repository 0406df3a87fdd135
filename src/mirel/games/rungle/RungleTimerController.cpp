/*
 * Shows the time used as a bar and signals when the changing tile is due to be marked and when the
 * time is up. SetupGameplayData connects it to the clock and keeps a pointer to the puzzle, which
 * must therefore live on. The limit is worked out at each call, so bought time counts at once.
 */
#include "mirel/games/rungle/RungleTimerController.h"

#include "mirel/games/rungle/RunglePuzzle.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/ProgressBar.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::Rungle {

constexpr float LowFrom = 0.75f;

RungleTimerController& RungleTimerController::Add(Builder& row) {
  row.Icon("timer", 30, "rungle-text");
  auto& bar = row.Progress("rungle", 0, {.Height = 20, .Grow = 1});
  bar.Find<DsImageSolid>()->SetColor("rungle-mid");
  auto& controller = bar.Owner().Add<RungleTimerController>();
  controller.bar_ = bar;
  return controller;
}

void RungleTimerController::SetupGameplayData(Play::TimerController& timer, const RunglePuzzle& puzzle,
                                              const Wire::PuzzleConfigRungleModel& config) {
  timer_ = timer;
  puzzle_ = &puzzle;
  rungleDuration_ = config.TempoLimite.TotalSeconds();
  timeToShowHint_ = config.CooldownLetraTrocada.TotalSeconds();
  timer.TimePassed.Subscribe(*this, [this] { OnFrame(); });
  ResetHighlightTimer();
  UpdateBar();
}

void RungleTimerController::ResetHighlightTimer() {
  // Without a clock, as in the mistakes mode, there is nothing to reset.
  if (timer_) phaseBegan_ = Elapsed();
}

double RungleTimerController::GameplayDuration() const { return rungleDuration_ + puzzle_->ExtraTime; }
bool RungleTimerController::TimeIsUp() const { return timer_ && Elapsed() >= GameplayDuration(); }
void RungleTimerController::UpdateBar() { ShowFill(float(std::min(1.0, Elapsed() / GameplayDuration()))); }

// The screen is drawn anew only for a step that can be seen.
void RungleTimerController::ShowFill(float fill) {
  // Rounds down to thousandths: 0.7509 becomes 0.75, and the next frames up to 0.751 draw nothing.
  fill = std::floor(fill * 1000) / 1000;
  if (std::exchange(shownFill_, fill) == fill) return;
  bar_->SetValue(fill);
  // With a limit of 120 seconds the colour changes at 90. Bought time can change it back: 120 of
  // 180 seconds is only 0.666.
  bar_->Owner().Children().front()->Find<DsImageSolid>()->SetColor(fill >= LowFrom ? "bad" : "rungle");
}

void RungleTimerController::OnFrame() {
  UpdateBar();
  // Repeats on every frame until ResetHighlightTimer is called for the next phase.
  if (Elapsed() - phaseBegan_ >= timeToShowHint_) HighlightDue.Emit();
  if (!TimeIsUp()) return;

  timer_->Pause();
  timer_->Init(TimeSpan::FromSeconds(GameplayDuration()));
  GameOver.Emit();
}

}
