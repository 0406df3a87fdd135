#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/design/Bag.h"

namespace Mirel {

// Marks a reward as the place from which coins or stars fly to the header. It counts only while it is set active:
//
//   source->SetActive();
//   header->UpdateWalletHeader();
//   source->SetInactive();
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
