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

// If coins are earned, the number changes when the first flying coin has arrived.
class WalletHeaderController : public Component {
public:
  void Init(Coins::WalletService&, Action onClick);

  // Without `show` the number changes only when one of the two functions below is called.
  void OnWalletChange(int coins, bool show);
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
  int goal_ = 0;  // the number that the label shows when the animation has ended
  int shown_ = 0;
  Motion count_;
};

}
