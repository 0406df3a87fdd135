#pragma once
#include <string>

#include "platform/files/Files.h"

namespace Platform {

// What machine this is. What it doesn't tell is empty.
struct DeviceFacts {
  // Its identifier is made once and kept among `own`. The rest is read below `system`.
  static DeviceFacts Read(const Files& own, const std::filesystem::path& system = "/");
  static void ForgetId(const Files& own);  // the next reading makes another one

  std::string Language, Country;  // of the person who uses it, in lower case: "pt", "br"
  std::string ProductName;
  std::string Model;  // with the name of its maker
  std::string SystemVersion;
  std::string UniqueId;  // 32 hexadecimal digits
  int MemoryMegabytes = 0;
};

// Dots per inch of the first screen, 0 when nobody knows.
float ScreenDensity();

}
