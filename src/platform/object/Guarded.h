#pragma once
#include <functional>
#include <string_view>

#include "platform/log/Log.h"

namespace Platform {

// An exception is logged and not passed on.
template <class Action, class... Args>
void Guarded(std::string_view failure, Action&& action, Args&&... args) {
  try {
    std::invoke(std::forward<Action>(action), std::forward<Args>(args)...);
  } catch (...) { Log::Exception(std::current_exception(), failure); }
}

}
