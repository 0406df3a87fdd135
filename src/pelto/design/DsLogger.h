#pragma once
#include <string>
#include <string_view>
#include <vector>

#include "pelto/Pelto.h"

namespace Pelto {

class DsLogger {
public:
  static void DsLogError(std::string_view object, std::string_view message);

  // Each name is logged once.
  static void Unknown(std::string_view kind, std::string_view name);
  // Returns the unknown names since the last call, for tests that build every screen.
  static std::vector<std::string> TakeUnknown();
};

}
