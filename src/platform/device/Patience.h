#pragma once

#include "platform/frame/Wait.h"

namespace Platform {

// How long the game waits for a plug-in before it continues without an answer: longer than StandIn::LateSeconds.
constexpr double PluginPatienceSeconds = 10;

// Returns the task's answer, or `otherwise` if the task takes too long. Such a task is stopped.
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
