#pragma once
#include <string_view>

#include "pelto/Pelto.h"

namespace Pelto {

// A call to the server: its path below "/api/", and the number by which support knows that it failed.
struct UriCode {
  std::string_view Uri;
  int SupportCode = 0;
};

}
