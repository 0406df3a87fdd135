#pragma once
#include <string>

#include "pelto/Pelto.h"
#include "platform/log/Log.h"
#include "platform/task/Task.h"

namespace Pelto {

// If the step fails, logs the error and returns T(). `between` names the scenes for the log.
template <class T>
Task<T> Tolerated(Task<T> step, std::string between) {
  try {
    co_return co_await step;
  } catch (...) { Log::Exception(std::current_exception(), "Excecão ao trocar de cena, " + between); }
  co_return T();
}

}
