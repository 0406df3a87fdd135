/*
 * Shares copied text with the desktop, or keeps it within the program while SDL's video isn't
 * running.
 */
#pragma once
#include <string>

namespace Platform {

struct Clipboard {
  static void Copy(const std::string& text);
  static std::string Text();
};

}
