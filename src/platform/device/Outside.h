#pragma once
#include <functional>
#include <string>

namespace Platform {

class Outside {
public:
  // Opens only http, https and mailto addresses. Returns false if nothing was opened.
  static bool Open(const std::string& address);

  // Replaces the function that opens addresses on the desktop. Returns the previous one.
  using Opener = std::function<bool(const std::string& address)>;
  static Opener OpenWith(Opener);
};

}
