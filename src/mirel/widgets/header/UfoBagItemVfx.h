#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/design/Bag.h"

namespace Mirel {

// Coins and stars fly to the header from this reward if they start while it is active.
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
