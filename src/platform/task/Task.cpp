/*
 * Ends, resumes and links the routines behind tasks. A task's state holds the continuations that
 * wait for it, and each continuation holds the state of its own routine, so an outcome travels up
 * this chain through Finish(). A routine destroyed without an outcome takes its waiting routines
 * with it. All live routines also form a list, through which EndAll() reaches them.
 */
#include "platform/task/Task.h"

#include "platform/log/Log.h"
#include "platform/task/TaskOrigin.h"

namespace Platform {

namespace {

bool IsStop(std::exception_ptr error) {
  try {
    std::rethrow_exception(error);
  } catch (const TaskStopped&) { return true; } catch (...) {
    return false;
  }
}

}

TaskState::TaskState() : Origin(TaskOrigin::Current()) {}

TaskState::~TaskState() {
  if (Error && !Seen && !IsStop(Error)) Log::Exception(Error, "A task that nobody waited for failed");
}

void TaskState::Finish() {
  // The list is moved out first, because a resumed routine may change or destroy this state.
  auto waiting = std::move(Waiting);
  for (auto& routine : waiting) routine.Resume();
}

void TaskState::Stop() {
  if (Done) return;
  if (!Suspended) {  // the routine is running right now, and ends at its next wait
    // Continuation::Resume() sees this flag at the end of that wait and calls Stop() again, now
    // with the routine suspended.
    Stopping = true;
    return;
  }
  EndWith(std::make_exception_ptr(TaskStopped()));
}

void TaskState::EndWith(std::exception_ptr error) {
  // Error and Done are set before the routine is destroyed: its promise would otherwise drop the
  // waiting routines, which Finish() is to resume with this error.
  Error = std::move(error);
  Done = true;
  if (auto routine = std::exchange(Routine, nullptr)) routine.destroy();
  Finish();
}

// Follows the waiting routines upwards: if C waits for B and B for A, then A holds up C.
bool TaskState::HoldsUp(const TaskState& other) const {
  return std::ranges::any_of(Waiting, [&](const Continuation& waiter) {
    return !waiter.Stopped() && (waiter.state_.get() == &other || waiter.state_->HoldsUp(other));
  });
}

namespace {

LiveRoutine* Latest = nullptr;

}

LiveRoutine::LiveRoutine(TaskState& state) : state_(state), before_(Latest), after_(nullptr) {
  if (before_) before_->after_ = this;
  Latest = this;
}

LiveRoutine::~LiveRoutine() {
  if (before_) before_->after_ = after_;
  (after_ ? after_->before_ : Latest) = before_;
}

// Destroying a routine also destroys the LiveRoutine in its promise. That unlinks itself and moves
// Latest on, so the loop ends.
void LiveRoutine::EndAll() {
  while (Latest) std::exchange(Latest->state_.Routine, nullptr).destroy();
}

void Continuation::Resume() {
  // Emptying state_ makes a second Resume() or the destructor do nothing, while the local copy
  // keeps the state alive as the routine runs.
  auto state = std::move(state_);
  if (!state || !state->Routine) return;
  if (state->Stopping) return state->Stop();

  state->Suspended = false;
  // The code up to the next wait runs under the number of the code that started the routine.
  TaskOrigin origin(state->Origin);
  state->Routine.resume();
}

void Continuation::Fail(std::exception_ptr error) {
  auto state = std::move(state_);
  if (state && state->Routine) state->EndWith(std::move(error));
}

bool Continuation::Stopped() const { return !state_ || !state_->Routine || state_->Stopping; }

void Continuation::Drop() {
  auto state = std::move(state_);
  if (!state || !state->Routine) return;
  std::exchange(state->Routine, nullptr).destroy();
}

Task<> WhenAll(std::vector<Task<>> tasks) {
  std::exception_ptr first;
  // The tasks are already running, so waiting in turn takes no longer than the slowest. The error
  // kept is the first by place in the list, not by time.
  for (auto& task : tasks) {
    try {
      co_await task;
    } catch (...) {
      if (!first) first = std::current_exception();
    }
  }
  if (first) std::rethrow_exception(first);
}

Task<int> WhenAny(std::vector<Task<>> tasks) {
  Completion<int> first;
  // Captures nothing, since the followers may outlive WhenAny() and this lambda; their parameters
  // live in their own routines.
  auto follow = [](Task<> task, Completion<int> done, int place) -> Task<> {
    try {
      co_await task;
      done.Complete(place);
    } catch (...) {
      if (done.Done()) throw;  // nobody waits for this task any more, so its error goes to the log
      done.Fail(std::current_exception());
    }
  };
  for (int place = 0; auto& task : tasks) follow(task, first, place++).Detach();
  co_return co_await first.Wait();
}

}
