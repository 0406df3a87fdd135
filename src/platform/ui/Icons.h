#pragma once
#include <filesystem>
#include <string_view>

#include "platform/draw/Sprite.h"

namespace Platform {

// Each icon is loaded when it is first shown.
class Icons {
public:
  static void LookIn(const std::filesystem::path& folder);
  // If there is no file of this name, that is logged once and a placeholder is returned.
  static Sprite::Ref Get(std::string_view name);
  static bool Has(std::string_view name);
};

}
