#pragma once
#include <string>

#include "pelto/Pelto.h"
#include "platform/log/Log.h"
#include "platform/task/Task.h"

namespace Pelto {

// A step of a scene change that may fail without stopping it: the log tells, and nothing comes of it. `between` names
// the scenes.
template <class T>
Task<T> Tolerated(Task<T> step, std::string between) {
  try {
    co_return co_await step;
  } catch (...) { Log::Exception(std::current_exception(), "Excecão ao trocar de cena, " + between); }
  co_return T();
}

}
