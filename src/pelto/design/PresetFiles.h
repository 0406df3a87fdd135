#pragma once
#include <filesystem>

#include "pelto/design/DesignSystemManager.h"

namespace Pelto {

// Reads the presets from colors.json, images.json, solids.json and texts.json in one folder. If a value depends on the
// theme, the file has a list of four values: light, dark, high contrast, dark high contrast. What can't be read is
// logged and left out.
DsThemes ReadPresets(const std::filesystem::path& folder);

}
