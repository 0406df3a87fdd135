#pragma once
#include <string_view>

#include "pelto/Pelto.h"

namespace Pelto {

// A call to the server: its path below "/api/", and its number in support codes.
struct UriCode {
  template <class Code = int>
  constexpr UriCode(std::string_view uri, Code code = {}) : Uri(uri), SupportCode(int(code)) {}

  std::string_view Uri;
  int SupportCode;
};

}
