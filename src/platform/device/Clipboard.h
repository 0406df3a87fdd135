#pragma once
#include <string>

namespace Platform {

// The text that was copied last, here or in another program.
struct Clipboard {
  static void Copy(const std::string& text);
  static std::string Text();
};

}
