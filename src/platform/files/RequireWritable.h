#pragma once
#include <filesystem>

namespace Platform {

// Throws an error that says in plain words what to do if nothing can be kept in this folder. It is made if it is
// missing.
void RequireWritable(const std::filesystem::path& folder);

}
