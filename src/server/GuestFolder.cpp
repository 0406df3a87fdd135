/*
 * Lets the player of one data folder use the server of another on the same machine. Join resolves
 * the named folder to its host, checks that the player here doesn't belong elsewhere, makes sure
 * that the host is served, and only then writes the `host` file and a copy of the host's response
 * key. Host reads that file back, and the keys tell whether two folders still belong together.
 */
#include "server/GuestFolder.h"

#include "pelto/settings/ResponseKey.h"
#include "platform/files/AtomicFile.h"
#include "server/MissingPlayer.h"
#include "server/ServerFolder.h"

namespace Server {

namespace {

using std::filesystem::path;

void Write(const path& file, std::string_view text) {
  AtomicFile written(file, Access::OwnerOnly);
  written.Write(text);
  if (auto done = written.Commit(); !done) throw std::system_error(done.error(), file.string());
}

template <class... Values>
[[noreturn]] void Refuse(fmt::format_string<Values...> text, Values&&... values) {
  throw std::runtime_error(fmt::format(text, std::forward<Values>(values)...));
}

path HostFile(const path& data) { return data / "host"; }

bool IsSame(const path& folder, const path& other) {
  std::error_code isMissing;
  // With an error code, a missing folder gives false instead of an exception.
  return std::filesystem::equivalent(folder, other, isMissing);
}

}

std::optional<path> GuestFolder::Host() const {
  auto host = ReadWholeFile(HostFile(data_));
  if (!host || host->empty() || IsPlayedAlone(*host)) return {};
  return *host;
}

// A copy of this folder may have been put over that of another game. Then the files of both are here, and the key is
// that of the player who was put back.
bool GuestFolder::IsPlayedAlone(const path& host) const {
  if (!ServerFolder(data_).HasDatabase()) return false;
  auto key = ReadResponseKey(ResponseKeyFile(data_));
  // With a database here, the player counts as a guest only if a host is noted, it is another
  // folder, and both keys can be read and are equal.
  return !std::filesystem::exists(HostFile(data_)) || IsSame(host, data_) || !key ||
         key != ReadResponseKey(ResponseKeyFile(host));
}

std::string GuestFolder::Join(const path& folder) const {
  auto named = std::filesystem::weakly_canonical(folder);
  // One step is enough, because a guest's file already names the final host and not another guest.
  auto host = GuestFolder(named).Host().value_or(named);  // a guest's guest joins the same game
  CheckThatItIsTheSame(host);
  if (auto documents = data_ / "pelto/dm"; LacksPlayer(documents)) throw MissingPlayer(documents);

  ServerFolder server(host);
  if (!server.IsServed()) Refuse("The game in {} isn't running: start it first, and then this one.", host.string());
  auto address = server.Address();
  if (!address) Refuse("The game in {} can't be found: close it and start it again.", host.string());

  if (auto error = MakeFolder(data_, Access::OwnerOnly)) throw std::system_error(error, data_.string());
  // If the key can't be written after this on a first join, the folder has a host but no key,
  // which the checks accept at the next Join.
  Write(HostFile(data_), host.string());
  Write(ResponseKeyFile(data_), ReadWholeFile(ResponseKeyFile(host)).value());
  return *address;
}

// The key tells one server from another, also when its folder was moved.
void GuestFolder::CheckThatItIsTheSame(const path& host) const {
  if (IsPlayedAlone(host))
    Refuse("{0} has a game of its own: start it without --join, or join with a new folder: --data NEW --join {1}",
           data_.string(), host.string());

  auto hostKey = ReadResponseKey(ResponseKeyFile(host)), key = ReadResponseKey(ResponseKeyFile(data_));
  if (!hostKey)
    Refuse("There is no game in {} that you may read: if it was moved, start once with --join and its new folder.",
           host.string());
  if (IsSame(host, data_))
    Refuse(
        "The player in {0} joined the game that was in this place before: start that one from its new folder, and this "
        "one once with --join and that folder.",
        data_.string());
  // A new folder has no key yet and passes. Later a different key means that another game now lies
  // at the host's path.
  if (key && key != hostKey)
    Refuse(
        "The player in {} belongs to another game than that in {}: if it was moved, start once with --join and its "
        "new folder. To join this one, take a new folder: --data NEW",
        data_.string(), host.string());
}

}
