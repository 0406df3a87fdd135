#pragma once
#include <filesystem>

#include "pelto/design/DesignSystemManager.h"

namespace Pelto {

// colors.json, images.json, solids.json and texts.json in one folder: their presets by name. Where themes differ, a
// list has the value of each: light, dark, high contrast, dark high contrast. What can't be read is logged and left
// out.
DsThemes ReadPresets(const std::filesystem::path& folder);

}
