#pragma once
#include <concepts>
#include <coroutine>
#include <exception>
#include <memory>
#include <optional>
#include <stdexcept>
#include <utility>
#include <vector>

#include "platform/object/Object.h"

namespace Platform {

// Raised in the routines that wait for a task that was stopped.
struct TaskStopped : std::runtime_error {
  TaskStopped() : std::runtime_error("The task was stopped.") {}
};

class Continuation;

// The state that a running routine shares with the routines that wait for it.
class TaskState {
public:
  TaskState();
  virtual ~TaskState();  // logs an error that nobody has seen

  void Finish();
  void Stop();
  void EndWith(std::exception_ptr);  // where it waits
  bool HoldsUp(const TaskState&) const;

  std::coroutine_handle<> Routine;  // none once it has ended
  std::exception_ptr Error;
  std::vector<Continuation> Waiting;
  int Origin;  // see TaskOrigin
  bool Done = false;
  bool Seen = false;  // somebody looked at the outcome
  bool Suspended = false;
  bool Stopping = false;
};

// Routines that never got what they wait for are cleaned up when the program ends or restarts.
class LiveRoutine {
public:
  explicit LiveRoutine(TaskState& state);
  ~LiveRoutine();
  LiveRoutine(const LiveRoutine&) = delete;

  static void EndAll();

private:
  TaskState& state_;
  LiveRoutine *before_, *after_;
};

// A suspended routine. Whoever holds it resumes it once; dropping it ends the routine and all that wait for it.
class Continuation {
public:
  Continuation() = default;
  template <class Promise>
  explicit Continuation(std::coroutine_handle<Promise> routine) : state_(routine.promise().State) {
    state_->Suspended = true;
  }
  Continuation(Continuation&&) = default;
  Continuation& operator=(Continuation&&) = default;
  ~Continuation() { Drop(); }

  void Resume();
  void Fail(std::exception_ptr);  // ends the routine with this error, in place of resuming it
  bool Stopped() const;           // Resume would run no more of the routine

private:
  friend class TaskState;
  void Drop();

  std::shared_ptr<TaskState> state_;
};

template <class T>
struct TaskResult : TaskState {
  std::optional<T> Value;
};
template <>
struct TaskResult<void> : TaskState {};

template <class T>
struct TaskReturn {
  template <class U>
  void return_value(U&& value) {
    State->Value.emplace(std::forward<U>(value));
  }
  std::shared_ptr<TaskResult<T>> State = std::make_shared<TaskResult<T>>();
};
template <>
struct TaskReturn<void> {
  void return_void() {}
  std::shared_ptr<TaskResult<void>> State = std::make_shared<TaskResult<void>>();
};

// An outcome that says whether it worked, such as the answer of a server. Whoever starts the task has to look at it.
template <class T>
concept CanFail = requires(const T& outcome) { outcome.Fail(); };

// A routine on the main thread. It starts at once and runs to its end whether or not anyone waits; several may wait.
template <class T = void>
class [[nodiscard]] Task {
public:
  struct promise_type;

  bool Done() const { return state_->Done; }
  bool Failed() const { return state_->Error != nullptr; }

  // True if the other task waits for this one, directly or through tasks between them.
  bool HoldsUp(const Task<>& other) const;

  // Ends the routine where it waits; its locals are cleaned up. Those who wait for it get TaskStopped.
  void Stop() { state_->Stop(); }
  // For work that nobody waits for. Its errors go to the log.
  void Detach() const
    requires(!CanFail<T>)
  {}

  bool await_ready() const { return state_->Done; }
  template <class Promise>
  void await_suspend(std::coroutine_handle<Promise> routine) {
    state_->Waiting.emplace_back(routine);
  }
  T await_resume() const {
    state_->Seen = true;
    if (state_->Error) std::rethrow_exception(state_->Error);
    if constexpr (std::copy_constructible<T>)
      return *state_->Value;
    else if constexpr (!std::is_void_v<T>)
      return std::move(*state_->Value);
  }

private:
  template <class U>
  friend class Completion;
  template <class U>
  friend class Task;
  explicit Task(std::shared_ptr<TaskResult<T>> state) : state_(std::move(state)) {}

  std::shared_ptr<TaskResult<T>> state_;
};

template <class T>
struct Task<T>::promise_type : TaskReturn<T> {
  promise_type() = default;
  // The routine is a member of this object and keeps its memory.
  template <class O, class... Args>
    requires std::derived_from<std::remove_cvref_t<O>, Object>
  explicit promise_type(O& owner, Args&&...)
      : Owner(const_cast<std::remove_const_t<O>&>(owner).weak_from_this().lock()) {}
  ~promise_type();

  Task get_return_object() {
    this->State->Routine = std::coroutine_handle<promise_type>::from_promise(*this);
    return Task(this->State);
  }
  std::suspend_never initial_suspend() noexcept { return {}; }

  struct End {
    bool await_ready() noexcept { return false; }
    void await_suspend(std::coroutine_handle<promise_type> routine) noexcept {
      auto state = routine.promise().State;
      state->Routine = nullptr;
      state->Done = true;
      routine.destroy();
      state->Finish();
    }
    void await_resume() noexcept {}
  };
  End final_suspend() noexcept { return {}; }
  void unhandled_exception() { this->State->Error = std::current_exception(); }

  std::shared_ptr<Object> Owner;
  LiveRoutine Live{*this->State};
};

template <class T>
bool Task<T>::HoldsUp(const Task<>& other) const {
  return state_->HoldsUp(*other.state_);
}

// If a routine is dropped before its end, so are the routines that wait for it.
template <class T>
Task<T>::promise_type::~promise_type() {
  if (!this->State->Done) auto dropped = std::move(this->State->Waiting);
}

// A task that other code completes. If its last copy is destroyed before that, the routines that wait are dropped.
template <class T = void>
class Completion {
public:
  Task<T> Wait() const { return Task<T>(promised_->Result); }
  bool Done() const { return promised_->Result->Done; }

  // The first outcome counts.
  void Complete()
    requires std::is_void_v<T>
  {
    End([](auto&) {});
  }
  template <class U = T>
    requires(!std::is_void_v<T>)
  void Complete(U&& value) {
    End([&](auto& result) { result.Value.emplace(std::forward<U>(value)); });
  }
  void Fail(std::exception_ptr error) {
    End([&](auto& result) { result.Error = error; });
  }

private:
  struct Promise {
    ~Promise() { auto dropped = std::move(Result->Waiting); }
    std::shared_ptr<TaskResult<T>> Result = std::make_shared<TaskResult<T>>();
  };

  void End(auto&& outcome) {
    auto result = promised_->Result;  // whoever goes on may destroy this object
    if (std::exchange(result->Done, true)) return;
    outcome(*result);
    result->Finish();
  }

  std::shared_ptr<Promise> promised_ = std::make_shared<Promise>();
};

template <class T>
Task<std::decay_t<T>> Ready(T value) {
  co_return std::move(value);
}
inline Task<> Ready() { co_return; }

// Completes when all have; the first error is raised then.
Task<> WhenAll(std::vector<Task<>> tasks);
// Completes with the place of the first that is done; the others go on.
Task<int> WhenAny(std::vector<Task<>> tasks);

}
