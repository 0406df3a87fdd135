#pragma once
#include <string>

#include "platform/files/Files.h"

namespace Platform {

// Facts that the machine doesn't tell are empty.
struct DeviceFacts {
  // UniqueId is made once and kept in `own`. The other facts are read from files below `system`.
  static DeviceFacts Read(const Files& own, const std::filesystem::path& system = "/");
  static void ForgetId(const Files& own);  // the next Read makes a new UniqueId

  std::string Language, Country;  // the user's language and country in lower case: "pt", "br"
  std::string ProductName;
  std::string Model;  // the maker's name and the model's
  std::string SystemVersion;
  std::string UniqueId;  // 32 hexadecimal digits
  int MemoryMegabytes = 0;
};

// The dots per inch of the first screen, or 0 if they are unknown.
float ScreenDensity();

}
