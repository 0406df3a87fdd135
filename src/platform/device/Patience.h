#pragma once
#include <optional>

#include "platform/frame/Wait.h"

namespace Platform {

// How long the game waits for a plug-in before it goes on without it. Longer than StandIn::LateSeconds.
constexpr double PluginPatienceSeconds = 10;

// The answer, or `otherwise` if it takes too long. A task that took too long is stopped.
template <class T>
Task<T> AnswerOr(Task<T> asked, std::type_identity_t<T> otherwise) {
  auto stopLater = [](Task<T> task) -> Task<> {
    co_await RealSeconds(PluginPatienceSeconds);
    task.Stop();
  };
  auto timer = stopLater(asked);
  try {
    auto answer = co_await asked;
    timer.Stop();
    co_return answer;
  } catch (const TaskStopped&) { co_return otherwise; }
}

}
