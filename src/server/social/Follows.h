#pragma once
#include "server/store/Player.h"

namespace Server {

class Registry;

// Following, the lists of followers and followees, search and suggestions.
void RegisterFollows(Registry&);

// Whom a player follows. Both sides have a profile.
class Follows : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  bool Add(const Guid& followee);  // false if the player follows them already
  void Remove(const Guid& followee);

  int CountFollowers() const;
  int CountFollowees() const;
};

}
