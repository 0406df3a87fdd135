#pragma once
#include <filesystem>
#include <optional>

#include "server/Server.h"

namespace Server {

// Where the server of a game's data folder keeps its things and says at which address it listens.
class ServerFolder {
public:
  explicit ServerFolder(std::filesystem::path data) : Path(data / "server"), data_(std::move(data)) {}

  bool HasDatabase() const { return std::filesystem::exists(Path / "server.db"); }
  void RequireDatabase() const;  // raises an error that says what a player can do without it

  bool IsServed() const;  // by a running game. One that is just starting is waited for until it has an address
  std::optional<std::string> Address() const;
  std::optional<std::string> LastAddress() const;  // of the server before
  // Where the game that has this folder open answers to `url` now. Empty if there is none: whoever listens at its old
  // address is another one, perhaps a copy.
  std::string Redirect(const std::string& url) const;
  void SaveAddress(std::string_view url) const;
  void RetireAddress() const;  // when the server ends

  const std::filesystem::path Path;

private:
  const std::filesystem::path data_;
};

}
