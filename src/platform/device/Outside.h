#pragma once
#include <functional>
#include <string>

namespace Platform {

// The way out of the game: pages in the browser, new messages in the mail program.
class Outside {
public:
  // Only http, https and mailto lead there. False when nothing opens.
  static bool Open(const std::string& address);

  // Replaces the desktop's own way. Returns the one before.
  using Opener = std::function<bool(const std::string& address)>;
  static Opener OpenWith(Opener);
};

}
