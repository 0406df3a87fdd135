#pragma once
#include <filesystem>

#include "pelto/Pelto.h"
#include "platform/data/Guid.h"

namespace Pelto {

// The key with which the server enciphers its answers. For the game's own server, LoadResponseKey makes a missing key.
// The key of any other server must come from the people who run it, so a missing one is an error.
inline std::filesystem::path ResponseKeyFile(const std::filesystem::path& data) { return data / "response.key"; }
Guid LoadResponseKey(const std::filesystem::path& file, const std::string& serverUrl);

// Returns nothing if the file is missing or contains no key.
std::optional<Guid> ReadResponseKey(const std::filesystem::path& file);

}
