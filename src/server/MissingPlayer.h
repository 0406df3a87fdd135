#pragma once
#include <filesystem>
#include <stdexcept>

namespace Server {

// A game's own documents say which of a server's players is at home in its folder. True if somebody has played there
// and the document that says who is gone.
bool LacksPlayer(const std::filesystem::path& documents);

struct MissingPlayer : std::runtime_error {
  explicit MissingPlayer(const std::filesystem::path& documents);
};

}
