#pragma once
#include <vector>

#include "server/store/Player.h"

namespace Server {

// The tutorials that a player has seen, by their numbers. The game learns them from the configuration.
class Tutorials : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  void Complete(int tutorial);
  std::vector<int> Completed() const;
};

}
