/*
 * Runs the life of one motion: delay, passes, calls and end. The motion list calls Advance with
 * frame time, while a sequence calls Reach on its parts directly; both lead through GoTo to the
 * virtual Show. The phase goes from Before to During to After and can return to Before. Any called
 * function may change the motion, so the code checks Over and the phase again after each call.
 */
#include "platform/motion/MotionState.h"

#include <algorithm>
#include <cmath>

#include "platform/log/Log.h"

namespace Platform {

namespace {

constexpr double Shortest = 0.0001;  // seconds; an endless motion with shorter passes would never finish a frame

}

MotionState::MotionState(Ref<Object> owner, double length, Ease shape)
    : Owner(std::move(owner)), Length(length > 0 ? length : 0), Shape(shape) {}

double MotionState::Span() const {
  if (Length < Shortest || Times == 0) return 0;
  return Times < 0 ? Endless : Length * Times;
}

float MotionState::Done(double position) const {
  float part = Length > 0 ? float(position / Length) : 1;
  if (Backwards(Pass)) part = 1 - part;
  return OwnShape ? OwnShape->At(part) : Eased(Shape, part);
}

void MotionState::Advance(double seconds) {
  if (Over) return;
  if (!Owner) return End();
  // The first frame only marks the motion as seen and adds no time, unless the list has set Seen
  // already.
  if (std::exchange(Seen, true)) elapsed_ += seconds;
  if (elapsed_ < Delay) return;

  Reach(elapsed_ - Delay, false);
  if (AtEnd()) End();
}

void MotionState::Reach(double time, bool quiet) {
  if (Over) return;
  if (!Owner) return End();
  if (time < 0) return GoBeforeStart();

  if (NotBegun()) {
    phase_ = Phase::During;
    if (!quiet) Tell(WhenStarted);
    if (Over || NotBegun()) return;
  }
  if (!Try([&] { GoTo(time, quiet); })) return;
  Tell(WhenUpdated);
  if (Over || NotBegun()) return;

  // Completion is told only on the step from During to After, so reaching the end again doesn't
  // repeat it. A part isn't ended here, since its sequence may play it again, so its waiting
  // routines continue now.
  if (time < Span()) {
    phase_ = Phase::During;
  } else if (std::exchange(phase_, Phase::After) == Phase::During && !quiet) {
    Tell(WhenCompleted);
    if (Whole) ResumeWaiting();
  }
}

void MotionState::GoTo(double time, bool quiet) {
  if (Times == 0) return;
  if (!std::exchange(prepared_, true)) Prepare();

  double span = Span();
  // With three passes of 0.5 seconds, time 1.2 is pass 2 at 0.2. Time 1.5 would be pass 3 at 0,
  // which doesn't exist, so the end shows the last pass at its full length.
  if (time >= span) return Show(span > 0 ? Times - 1 : 0, Length, quiet);
  double pass = std::floor(time / Length);
  Show(int(pass), pass > 0 ? std::max(time - pass * Length, 0.0) : time, quiet);
}

void MotionState::GoBeforeStart() {
  // Without Prepare there are no start values to go back to.
  if (std::exchange(phase_, Phase::Before) == Phase::Before || !prepared_) return;
  Try([&] { Rewind(); });
  Pass = 0;
}

// A motion that throws ends, because it would throw in every frame. Returns whether the motion is still running.
bool MotionState::Try(auto&& step) {
  try {
    step();
  } catch (...) {
    Log::Exception(std::current_exception(), "A motion fails and ends");
    End();
  }
  return !Over && !NotBegun();
}

void MotionState::Tell(Action& action) {
  if (!action) return;
  auto now = std::exchange(action, nullptr);  // the action may set a new action in its place
  try {
    now();
  } catch (const DestroyedObjectError&) {
    if (Owner) Log::Exception(std::current_exception(), "Somebody who follows a motion failed");
  } catch (...) { Log::Exception(std::current_exception(), "Somebody who follows a motion failed"); }
  if (!action) action = std::move(now);
}

void MotionState::ResumeWaiting() {
  // The list is emptied first, so a resumed routine can wait again without disturbing this loop.
  for (auto& routine : std::exchange(Waiting, {})) routine.Resume();
}

void MotionState::Complete() {
  // The flag stops a called function from completing the same motion again from inside.
  if (Over || std::exchange(completing_, true)) return;
  StopRepeating();
  Reach(Span(), false);
  completing_ = false;
  if (AtEnd()) End();
}

void MotionState::Restart() {
  if (Over || Whole) return;
  // Start values are kept, as `prepared_` stays set, but the delay runs again.
  GoBeforeStart();
  elapsed_ = 0;
  Seen = Paused = false;
}

void MotionState::End() {
  // Over is set before any call, so ending the motion from one of them has no effect.
  if (std::exchange(Over, true)) return;
  EndParts();
  Tell(WhenEnded);
  ResumeWaiting();
}

void MotionState::EndOrphans() {
  if (!Over && !Owner) End();
}

void MotionState::StopRepeating() {
  // The last pass must keep its direction: going back and forth with 5 passes, in pass 1, 4 are
  // left, so Times becomes 3 and pass 2 runs forwards as pass 4 would.
  int left = Times < 0 ? 1 : Times - Pass;
  if (left > 0) Times = Pass + (BackAndForth && left % 2 == 0 ? 2 : 1);
}

}
