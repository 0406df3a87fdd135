#pragma once
#include <optional>

#include "mirel/services/Mirel.h"
#include "platform/log/Log.h"
#include "platform/task/Task.h"

namespace Mirel::Account {

constexpr double SignInPatienceSeconds = 12;

// Calls `giveUp` after so many seconds. They begin anew when the player has dealt with a sign-in sheet.
Task<> RunOutOfPatience(double seconds, std::function<void()> giveUp);

// The answer of a plug-in; nothing if it raises an error or takes too long. A call that takes too long is stopped.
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
