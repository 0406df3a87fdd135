/*
 * Reads the response key from its file, and creates one at random if the server runs on this
 * machine.
 */
#include "pelto/settings/ResponseKey.h"

#include "platform/files/AtomicFile.h"
#include "platform/net/HttpRequest.h"

namespace Pelto {

namespace {

Guid MakeKey(const std::filesystem::path& path) {
  auto key = Guid::Random();
  AtomicFile file(path, Access::OwnerOnly);
  file.Write(key.ToString() + "\n");
  // If the key weren't stored, the next start would make a different one.
  if (auto written = file.Commit(); !written) throw std::system_error(written.error(), path.string());
  return key;
}

}

std::optional<Guid> ReadResponseKey(const std::filesystem::path& file) {
  auto text = ReadWholeFile(file);
  if (!text) return {};
  // Cuts off spaces and line ends. Text of nothing else gives npos + 1, which is 0, and so an
  // empty string.
  return Guid::Parse(std::string_view(*text).substr(0, text->find_last_not_of(" \r\n") + 1));
}

Guid LoadResponseKey(const std::filesystem::path& file, const std::string& serverUrl) {
  if (auto key = ReadResponseKey(file)) return *key;
  if (IsThisMachine(serverUrl)) return MakeKey(file);

  throw std::runtime_error(
      fmt::format("The server {} enciphers its answers. Ask for its key, write it into {} and start again.", serverUrl,
                  file.string()));
}

}
