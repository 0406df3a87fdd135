#pragma once
#include <filesystem>

#include "pelto/Pelto.h"
#include "platform/data/Guid.h"

namespace Pelto {

// The secret with which the server enciphers its answers. No build has one: it is a file in the data folder, for all
// its players and for the owner's eyes only. The server that comes along reads the same file, so it is made where there
// is none. With a server elsewhere only its people can give the key; without it this raises an error that says so.
inline std::filesystem::path ResponseKeyFile(const std::filesystem::path& data) { return data / "response.key"; }
Guid LoadResponseKey(const std::filesystem::path& file, const std::string& serverUrl);

// None if the file is missing or holds no key.
std::optional<Guid> ReadResponseKey(const std::filesystem::path& file);

}
