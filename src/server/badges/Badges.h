#pragma once
#include "server/store/Player.h"
#include "wire/Missions.h"

namespace Server {

class Registry;

void RegisterBadges(Registry&);

struct Badge {
  std::string_view Identifier, Name, Description;
};

// The badges that a player has won.
class Badges : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  Wire::PlayerBadgeModel Award(const Badge&, DateTime now);  // one that was won before keeps its date
};

}
