#pragma once
#include <string_view>

namespace Wire {

// A call to the server: its path below "/api/", and the number by which support knows that it failed.
struct UriCode {
  std::string_view Uri;
  int SupportCode = 0;
};

}
