/*
 * Records the tutorials that a player has completed; the list it returns always ends with an extra
 * mark.
 */
#pragma once
#include <vector>

#include "server/store/Player.h"

namespace Server {

class Tutorials : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  void Complete(int tutorial);
  std::vector<int> Completed() const;
};

}
