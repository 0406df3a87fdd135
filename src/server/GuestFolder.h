#pragma once
#include <filesystem>
#include <optional>

#include "server/Server.h"

namespace Server {

// The data folder of a second player on this machine, who uses the server of another player's folder, the host. The
// folder remembers its host.
class GuestFolder {
public:
  explicit GuestFolder(std::filesystem::path data) : data_(std::move(data)) {}

  std::optional<std::filesystem::path> Host() const;  // none for a player with a game of its own

  // Returns the address of the host's server. Raises an error that says what to do when the host's game isn't running,
  // or when the player here belongs to another server.
  std::string Join(const std::filesystem::path& host) const;

private:
  bool IsPlayedAlone(const std::filesystem::path& host) const;  // the player here has a game of its own, not of `host`
  void CheckThatItIsTheSame(const std::filesystem::path& host) const;

  const std::filesystem::path data_;
};

}
