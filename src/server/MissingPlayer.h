#pragma once
#include <filesystem>
#include <stdexcept>

namespace Server {

// A game's own documents say which of a server's players is at home in its folder.
struct MissingPlayer : std::runtime_error {
  explicit MissingPlayer(const std::filesystem::path& documents);

  static bool Is(const std::filesystem::path& documents);  // somebody has played there, and they don't say who
};

}
