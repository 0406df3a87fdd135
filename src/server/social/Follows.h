#pragma once
#include "server/store/Player.h"

namespace Server {

class Registry;
struct Call;

void RegisterFollows(Registry&);

// Only players with a profile can follow or be followed.
class Follows : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  bool Add(const Guid& followee);  // returns false if the player already follows them
  void Remove(const Guid& followee);

  int CountFollowers() const;
  int CountFollowees() const;
};

void BeginToFollow(const Call&, const Player&, const Guid& followee);  // also announces the deed

}
