#pragma once
#include "server/store/Player.h"

namespace Server {

class Requests : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  bool Add(const Guid& request);  // returns false if the id was added before
};

}
