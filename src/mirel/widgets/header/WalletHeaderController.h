#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class GlintraUfoGenerator;
}

namespace Mirel {

namespace Coins {
class WalletService;
}

// The player's coins in the header. It counts down at once, and up when the first flying coin has arrived.
class WalletHeaderController : public Component {
public:
  void Init(Coins::WalletService&, Action onClick);

  // A change that waits or is silent is shown when the screen asks for it with one of the two below.
  void OnWalletChange(int coins, bool waitAnimation, bool silent);
  void AnimateOnWalletChange(int newCoin = 0, int coinsInFlight = 10);
  void SetWalletChange();

  Ref<ButtonController> ShopButton;
  Ref<Node> Icon;
  Ref<TextController> Amount;
  Ref<GlintraUfoGenerator> FlyingCoins;

private:
  Task<> CountAfterFlight(int coinsInFlight);
  void Count();
  void Show(int coins);

  int balance_ = 0;
  int goal_ = 0;  // what the label shows, or is on its way to
  int shown_ = 0;
  Motion count_;
};

}
