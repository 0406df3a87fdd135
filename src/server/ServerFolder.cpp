/*
 * Tells whether a running game serves a data folder, and keeps that server's address in files. The
 * folder's lock decides whether a game runs, since an address file can outlive a crash.
 * SaveAddress writes `address`, and RetireAddress renames it to `last-address`.
 */
#include "server/ServerFolder.h"

#include <thread>

#include "platform/files/AtomicFile.h"
#include "platform/files/FolderLock.h"
#include "platform/log/Log.h"

namespace Server {

void ServerFolder::RequireDatabase() const {
  if (HasDatabase() && !std::filesystem::is_empty(Path / "server.db")) return;
  throw std::runtime_error(
      fmt::format("{} is missing or empty. It holds this player's coins and progress: put it back, or begin anew in "
                  "another folder with "
                  "--data. If this player had joined another one's game, start with --join and its folder.",
                  (Path / "server.db").string()));
}

bool ServerFolder::IsServed() const {
  constexpr int Tries = 500;  // a full disk may keep the address from being written
  for (int i = 0; i < Tries; i++) {
    // Getting the lock means that no game holds it. Otherwise up to 500 waits of 20 ms, about 10
    // seconds, give a starting game time to write its address.
    if (FolderLock::Try(data_)) return false;
    if (Address()) return true;
    std::this_thread::sleep_for(std::chrono::milliseconds(20));
  }
  // Locked but still without an address, so callers must check Address themselves, as Join does.
  return true;
}

static std::optional<std::string> ReadAddress(const std::filesystem::path& file) {
  auto address = ReadWholeFile(file);
  if (!address || address->empty()) return {};
  return *address;
}

std::optional<std::string> ServerFolder::Address() const { return ReadAddress(Path / "address"); }

std::optional<std::string> ServerFolder::LastAddress() const { return ReadAddress(Path / "last-address"); }

std::string ServerFolder::Redirect(const std::string& url) const {
  if (FolderLock::Try(data_)) return "";
  auto address = Address();
  auto path = std::min(url.find('/', std::string_view("https://").size()), url.size());
  return address ? *address + url.substr(path) : "";
}

void ServerFolder::RetireAddress() const {
  std::error_code error;
  std::filesystem::rename(Path / "address", Path / "last-address", error);
  if (error) Log::Error("The server's address stays: {}", error.message());
}

void ServerFolder::SaveAddress(std::string_view url) const {
  AtomicFile file(Path / "address", Access::OwnerOnly);
  file.Write(url);
  auto done = file.Commit(Flush::Later);
  if (!done) Log::Error("No other game can find this one: {}", done.error().message());
}

}
