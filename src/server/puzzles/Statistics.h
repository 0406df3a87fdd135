#pragma once
#include "pelto/json/Json.h"
#include "server/store/Player.h"
#include "wire/Statistics.h"

namespace Server {

struct Game;

class Statistics : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  enum class NewRecords { Hidden, OfLastPlay };

  void Count(const Game&, const Json& play);  // must be called after the play was added to `Plays`

  Wire::PlayerStatisticsModel All() const;
  Json Of(const Game&, NewRecords) const;
};

}
