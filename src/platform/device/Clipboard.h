#pragma once
#include <string>

namespace Platform {

// The text that was copied last, in this program or another one.
struct Clipboard {
  static void Copy(const std::string& text);
  static std::string Text();
};

}
