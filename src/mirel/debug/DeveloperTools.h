#pragma once
#include <cstdlib>
#include <functional>

#include "mirel/services/Mirel.h"

namespace Pelto {
class BaseApplication;
struct ServiceUtils;
}

namespace Mirel::Debug {

// Turns the game into a development build: `options.DeveloperTools = Debug::DeveloperTools();`
struct DeveloperTools {
  void operator()(BaseApplication&, const ServiceUtils&) const;

  std::function<void()> Crash = std::abort;
};

}
