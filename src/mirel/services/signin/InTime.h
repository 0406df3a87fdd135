#pragma once
#include <optional>

#include "mirel/services/Mirel.h"
#include "platform/log/Log.h"
#include "platform/task/Task.h"

namespace Mirel::Account {

constexpr double SignInPatienceSeconds = 12;

// Calls `giveUp` after `seconds`. The time starts again when the player has closed a sign-in form.
Task<> RunOutOfPatience(double seconds, std::function<void()> giveUp);

// Returns nothing if the call fails or takes too long. A call that takes too long is stopped.
template <class T>
Task<std::optional<T>> InTime(Task<T> call, double seconds = SignInPatienceSeconds) {
  auto deadline = RunOutOfPatience(seconds, [call] mutable { call.Stop(); });
  std::optional<T> answer;
  try {
    answer = co_await call;
  } catch (const TaskStopped&) {
    Log::Info("A sign-in network has not answered within {} seconds.", seconds);
    co_return std::nullopt;
  } catch (const std::exception& error) { Log::Error("A sign-in network has failed: {}", error.what()); }
  deadline.Stop();
  co_return answer;
}

}
