#pragma once
#include <filesystem>
#include <memory>

#include "platform/files/FolderLock.h"

namespace Platform {

// Makes the folder if it is missing. Throws if no files can be written in it. The error tells the player what to do.
void RequireWritable(const std::filesystem::path& folder);
// Locks the folder. Throws if another window uses it. A window that was just closed may still be saving, so this waits
// a few seconds.
[[nodiscard]] std::unique_ptr<FolderLock> RequireUnused(const std::filesystem::path& folder);

}
