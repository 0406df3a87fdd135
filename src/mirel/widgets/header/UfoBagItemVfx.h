#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/design/Bag.h"

namespace Mirel {

// Marks a reward. Coins and stars that start while it is active fly from it to the header.
class UfoBagItemVfx : public BagItem {
public:
  static constexpr const char *CoinSource = "coin-source", *XpSource = "xp-source";
  // The targets in the header, which other animations can also use.
  static constexpr const char *WalletTarget = "wallet", *LevelTarget = "level";

  explicit UfoBagItemVfx(std::string id) : BagItem(std::move(id)) { SetInactive(); }

  void SetActive() { CurrentStatus = Status::Active; }
  void SetInactive() { CurrentStatus = Status::Inactive; }

protected:
  void Enabled() override {}
};

}
