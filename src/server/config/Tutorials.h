#pragma once
#include <vector>

#include "server/store/Player.h"

namespace Server {

// The numbers of the tutorials that a player has seen. The game gets them with the configuration.
class Tutorials : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  void Complete(int tutorial);
  std::vector<int> Completed() const;
};

}
