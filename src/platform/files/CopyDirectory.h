#pragma once
#include <filesystem>

namespace Platform {

// Throws std::filesystem::filesystem_error if there is no such folder. Nothing that exists is overwritten.
void CopyDirectory(const std::filesystem::path& sourceDir, const std::filesystem::path& destinationDir, bool recursive);

}
