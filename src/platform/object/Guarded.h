#pragma once
#include <functional>
#include <string_view>

#include "platform/log/Log.h"

namespace Platform {

// Calls what must not take the frame down with it: hooks, listeners, posted actions.
template <class Action, class... Args>
void Guarded(std::string_view failure, Action&& action, Args&&... args) {
  try {
    std::invoke(std::forward<Action>(action), std::forward<Args>(args)...);
  } catch (...) { Log::Exception(std::current_exception(), failure); }
}

}
