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

// Thrown in the routines that wait for a task that was stopped.
struct TaskStopped : std::runtime_error {
  TaskStopped() : std::runtime_error("The task was stopped.") {}
};

class Continuation;

class TaskState {
public:
  TaskState();
  virtual ~TaskState();  // logs an error that nobody has looked at

  void Finish();
  void Stop();
  void EndWith(std::exception_ptr);  // ends the routine where it waits
  bool HoldsUp(const TaskState&) const;

  std::coroutine_handle<> Routine;  // null once the routine has ended
  std::exception_ptr Error;
  std::vector<Continuation> Waiting;
  int Origin;  // see TaskOrigin
  bool Done = false;
  bool Seen = false;  // true if somebody has looked at the outcome
  bool Suspended = false;
  bool Stopping = false;
};

// Routines that still wait when the program ends or restarts are destroyed then.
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

// A suspended routine. Its holder resumes it once. Dropping it ends the routine and all routines that wait for it.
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
  void Fail(std::exception_ptr);  // ends the routine with this error instead of resuming it
  bool Stopped() const;           // true if Resume would do nothing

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

// True for results such as a server's answer. The code that starts such a task must look at its result.
template <class T>
concept CanFail = requires(const T& outcome) { outcome.Fail(); };

// A routine on the main thread. It starts at once and runs to its end, even if nobody waits for it.
template <class T = void>
class [[nodiscard]] Task {
public:
  struct promise_type;

  bool Done() const { return state_->Done; }
  bool Failed() const { return state_->Error != nullptr; }

  // True if the other task waits for this one, directly or through other tasks.
  bool HoldsUp(const Task<>& other) const;

  // Ends the routine where it waits, and destroys its locals. Routines that wait for it get TaskStopped.
  void Stop() { state_->Stop(); }
  // For tasks that nobody waits for. Their errors go to the log.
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
  // For a routine that is a member function. It keeps the object's memory until it ends.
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

// Waits for a task. If the task is dropped before its end, the waiting routine is dropped as well.
template <class T>
Task<T>::promise_type::~promise_type() {
  if (!this->State->Done) auto dropped = std::move(this->State->Waiting);
}

// A task that other code completes. If the last copy is destroyed before, the routines that wait for it are dropped.
template <class T = void>
class Completion {
public:
  Task<T> Wait() const { return Task<T>(promised_->Result); }
  bool Done() const { return promised_->Result->Done; }

  // Only the first outcome counts.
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
    auto result = promised_->Result;  // a routine that continues may destroy this object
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

// Completes when all tasks have completed. Then throws the first error, if there was one.
Task<> WhenAll(std::vector<Task<>> tasks);
// Completes when the first task does, and returns its index. The others go on.
Task<int> WhenAny(std::vector<Task<>> tasks);

}
