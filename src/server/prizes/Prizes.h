#pragma once
#include "server/store/Player.h"
#include "wire/Prizes.h"

namespace Server {

class Registry;

void RegisterPrizes(Registry&);

struct Prize {
  Wire::PrizeType Type{};
  int Occasion = 0;  // distinguishes prizes of the same type: for a goal or a star it is the day
  int Coins = 0, Xp = 0;
};

// The prizes that are already claimed are kept, too.
class Prizes : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  bool Award(const Prize&);  // does nothing and returns false if the player was given this prize before
  Wire::PrizesListModel Unclaimed() const;
  int Count(Wire::PrizeType) const;

  std::optional<Prize> Find(const Guid& id) const;
  bool Claim(const Guid& id);  // returns false if there is no such prize or it was claimed before
};

}
