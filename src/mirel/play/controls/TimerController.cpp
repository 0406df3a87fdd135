/*
 * Counts playing time from two flags: the timer runs once it is started and while it isn't paused.
 * Starting during a pause therefore waits for Resume.
 */
#include "mirel/play/controls/TimerController.h"

#include "platform/frame/Engine.h"

namespace Mirel::Play {

static double Now() { return Engine::Current().Time.Time(); }

void TimerController::Init(TimeSpan elapsed) {
  elapsed_ = elapsed.TotalSeconds();
  since_ = Now();
}

void TimerController::StartTimer() { Set(true, stopped_); }
void TimerController::Pause() { Set(started_, true); }
void TimerController::Resume() { Set(started_, false); }

double TimerController::Elapsed() const { return elapsed_ + (Running() ? Now() - since_ : 0); }

void TimerController::Set(bool started, bool stopped) {
  if (started == started_ && stopped == stopped_) return;
  // The time so far is saved before the flags change, because Elapsed depends on them: 10 s saved
  // plus 5 s running become 15.
  elapsed_ = Elapsed();
  since_ = Now();
  started_ = started;
  stopped_ = stopped;
  WantFrames(true);
}

void TimerController::EachFrame() {
  if (!Running() || !TimePassed.HasListeners()) return WantFrames(false);
  TimePassed.Emit();
}

}
