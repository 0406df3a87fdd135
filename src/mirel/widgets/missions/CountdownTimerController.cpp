/*
 * Shows the time left next to an icon and refreshes it about once a second until the end, then
 * runs an action. StartCountdown turns the time span into an end time, and Count runs as a task
 * that stops itself when its number is no longer the latest.
 */
#include "mirel/widgets/missions/CountdownTimerController.h"

#include "mirel/widgets/controls/Texts.h"
#include "pelto/text/TextKeys.h"
#include "platform/frame/Wait.h"
#include "platform/time/WallClock.h"

namespace Mirel::Missions {

CountdownTimerController& CountdownTimerController::Add(Builder& ui) {
  auto row = ui.Row({.Spacing = 5, .Stretch = false}).Named("Countdown");
  auto& timer = row.Add<CountdownTimerController>();
  row.Icon("timer", 21, "ink");
  timer.timerText_ = row.Text("pill", "");
  return timer;
}

Words CountdownTimerController::CreateTimerText(TimeSpan left) {
  using enum TextKey;
  if (left.Days() >= 1) return Filled(seasonal_achievement_days_duration, left.Days(), left.Hours());
  if (left.Hours() >= 1) return Filled(seasonal_achievement_hours_duration, left.Hours(), left.Minutes());
  if (left.Minutes() >= 1) return Filled(seasonal_achievement_minutes_duration, left.Minutes(), left.Seconds());
  return Filled(seasonal_achievement_seconds_duration, left.Seconds());
}

void CountdownTimerController::StartCountdown(TimeSpan time, Action onCountdownEnd) {
  Run(Count(WallClock::UtcNow() + time, std::move(onCountdownEnd)));
}

// Reads the wall clock, so that the time is right after the game was paused.
Task<> CountdownTimerController::Count(DateTime end, Action onCountdownEnd) {
  int generation = ++generation_;
  while (WallClock::UtcNow() < end) {
    // One second is taken off, so a countdown of 10 seconds starts at about 9 and reaches 0 in its
    // last second.
    timerText_->SetText(CreateTimerText(end - WallClock::UtcNow() - TimeSpan::FromSeconds(1)));
    co_await RealSeconds(1);
    // Checked right after the wait, so that a replaced countdown can't overwrite the text of the
    // new one.
    if (generation != generation_) co_return;
  }
  co_await RealSeconds(1);
  if (generation == generation_ && onCountdownEnd) onCountdownEnd();
}

}
