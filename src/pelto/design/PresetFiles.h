#pragma once
#include <filesystem>

#include "pelto/design/DesignSystemManager.h"

namespace Pelto {

// If a value depends on the theme, the file has a list of four: light, dark, high contrast, dark high contrast.
DsThemes ReadPresets(const std::filesystem::path& folder);

}
