#pragma once
#include <filesystem>

#include "pelto/Pelto.h"
#include "platform/data/Guid.h"

namespace Pelto {

// The key with which the server enciphers its answers. It isn't part of the program, but a file in the data folder. All
// players share it, and only the file's owner can read it. The game's own server reads the same file, so
// LoadResponseKey makes the key if it is missing. The key of any other server must come from the people who run it. If
// it is missing, LoadResponseKey throws an error that says so.
inline std::filesystem::path ResponseKeyFile(const std::filesystem::path& data) { return data / "response.key"; }
Guid LoadResponseKey(const std::filesystem::path& file, const std::string& serverUrl);

// Returns nothing if the file is missing or contains no key.
std::optional<Guid> ReadResponseKey(const std::filesystem::path& file);

}
