#pragma once
#include "server/store/Player.h"
#include "wire/Prizes.h"

namespace Server {

class Registry;

void RegisterPrizes(Registry&);

struct Prize {
  Wire::PrizeType Type{};
  int Occasion = 0;  // tells the prizes of one type apart: the day of a goal or a star
  int Coins = 0, Xp = 0;
};

// The prizes that a player has won, claimed or not.
class Prizes : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  static const char* const Tables;

  bool Award(const Prize&);  // false, and nothing happens, if it was awarded before
  Wire::PrizesListModel Unclaimed() const;
  int Count(Wire::PrizeType) const;

  std::optional<Prize> Find(const Guid& id) const;
  bool Claim(const Guid& id);  // false if there is no such prize, or it was claimed before
};

}
