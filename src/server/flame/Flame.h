#pragma once
#include "server/api/Call.h"
#include "server/flame/Streak.h"
#include "server/store/Player.h"

namespace Server {

class Registry;

void RegisterFlame(Registry&);

// All days are dates on the player's clock.
class Flame : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;
  static const char* const DaysPlayed;  // changes older files, which have only the length of the run

  Wire::PlayerFlameModel On(Day today) const { return Load().On(today); }
  void Play(const Call&, Day, bool sinceYesterday);

  Streak Load() const;
  void Save(const Streak&);
};

}
