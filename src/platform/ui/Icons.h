#pragma once
#include <filesystem>
#include <string_view>

#include "platform/draw/Sprite.h"

namespace Platform {

// The game's icons by name, each loaded when it is first shown.
class Icons {
public:
  static void LookIn(const std::filesystem::path& folder);
  // A name without a file is logged once and gives a placeholder.
  static Sprite::Ref Get(std::string_view name);
  static bool Has(std::string_view name);
};

}
