#pragma once
#include <functional>
#include <future>
#include <string>
#include <vector>

namespace Platform {

class Outside {
public:
  // Opens only http, https and mailto addresses. Returns false if nothing was opened.
  static bool Open(const std::string& address);

  // Replaces the function that opens addresses on the desktop. Returns the previous one.
  using Opener = std::function<bool(const std::string& address)>;
  static Opener OpenWith(Opener);

  // Starts another program, which keeps running when the game ends. No shell reads the command. Returns whether it has
  // ended well, once it has ended.
  static std::future<bool> Start(std::vector<std::string> command);
};

}
