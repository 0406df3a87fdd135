#pragma once
#include <filesystem>

namespace Platform {

// Throws an error that says in plain words what to do if nothing can be kept in this folder. It is made if it is
// missing.
void RequireWritable(const std::filesystem::path& folder);
// The same for all that lies in it already: after one start as root some of it may be root's.
void RequireWritableFiles(const std::filesystem::path& folder);

}
