#pragma once
#include <string_view>

#include "platform/type/Face.h"

namespace Platform {

// The fonts of this machine. Each one is loaded once. Main thread only.
class Fonts {
public:
  // If the family is missing, another one is used and that is logged. Returns null only if there are no fonts at all.
  static const Face* Get(std::string_view family, int weight, bool italic = false);

  // Returns a font for a letter that `font` lacks. If no font has the letter, returns `font`, which draws a box.
  static const Face* For(char32_t letter, const Face* font);
};

}
