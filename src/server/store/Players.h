#pragma once
#include <map>
#include <unordered_map>

#include "platform/files/Files.h"
#include "server/store/Player.h"

namespace Server {

// Everyone who plays here, each in a file of their own. Calls take turns with it, so none needs a lock.
class Players {
public:
  explicit Players(Files folder);

  const Player* Find(const Guid& id) const;
  const Player* WithToken(const Guid& token) const;
  const Player* WithAccount(std::string Wire::LinkedNetworksModel::* network, std::string_view id) const;

  // Some could not be read: who isn't found may be one of them.
  bool SomeAreMissing() const { return Unread; }

  // False, and nothing has changed, when it can't be written.
  [[nodiscard]] bool Save(Player);
  [[nodiscard]] bool Erase(const Guid& id);

private:
  void Remember(Player);

  Files Folder;
  bool Unread = false;
  std::map<Guid, Player> All;
  std::unordered_map<std::string, Guid> Owners;  // of the digests of tokens
};

}
