#pragma once
#include <filesystem>
#include <memory>

#include "platform/files/FolderLock.h"

namespace Platform {

// Throws an error that says in plain words what to do if nothing can be kept in this folder. It is made if it is
// missing.
void RequireWritable(const std::filesystem::path& folder);
// The same for all that lies in it already: after one start as root some of it may be root's.
void RequireWritableFiles(const std::filesystem::path& folder);
// The same while another window plays with this folder. One that was just closed may still be saving and is waited for.
[[nodiscard]] std::unique_ptr<FolderLock> RequireUnused(const std::filesystem::path& folder);

}
