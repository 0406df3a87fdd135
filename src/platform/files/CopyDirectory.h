#pragma once
#include <filesystem>

namespace Platform {

// Copies the files of a folder, and with `recursive` its folders too. Throws std::filesystem::filesystem_error if there
// is no such folder; nothing that exists is overwritten.
void CopyDirectory(const std::filesystem::path& sourceDir, const std::filesystem::path& destinationDir, bool recursive);

}
