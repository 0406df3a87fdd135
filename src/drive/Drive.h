/*
 * Lets the code of a step give up at once: `Fail` formats the reason and throws it as
 * `StepFailed`.
 */
#pragma once
#include <stdexcept>

#include "mirel/services/Mirel.h"

namespace Drive {

using namespace Mirel;

struct StepFailed : std::runtime_error {
  using std::runtime_error::runtime_error;
};

template <class... Args>
[[noreturn]] void Fail(fmt::format_string<Args...> reason, Args&&... args) {
  throw StepFailed(fmt::format(reason, std::forward<Args>(args)...));
}

}
