#pragma once
#include <string_view>

#include "platform/type/Face.h"

namespace Platform {

// The fonts of this machine, each loaded once. Main thread only.
class Fonts {
public:
  // The nearest weight of a family. A family that is missing is named once in the log and another takes its place;
  // there is no font at all only on a machine without any.
  static const Face* Get(std::string_view family, int weight, bool italic = false);

  // For a letter that `font` lacks: one that has it, else `font` itself, which draws a box.
  static const Face* For(char32_t letter, const Face* font);
};

}
