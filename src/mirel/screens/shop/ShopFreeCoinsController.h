/*
 * Declares the card that offers free coins or counts down to the next offer. Init must come first,
 * because the other updates read the placement it stores.
 */
#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "platform/object/Signal.h"
#include "platform/time/TimeSpan.h"

namespace Platform {
class CanvasGroup;
}
namespace Pelto {
class TextController;
}
namespace Mirel::Ads {
class SwitchRewardedShopFreeCoinsService;
}

namespace Mirel::Shop {

class ShopFreeCoinsController : public Component {
public:
  using Placement = std::shared_ptr<Ads::SwitchRewardedShopFreeCoinsService>;

  // A press on the button calls `onOffer` while there are free coins, and otherwise `onCooldown`.
  void Init(Placement, Action onOffer, std::function<void(const std::string& timeLeft)> onCooldown);
  void UpdateButtonText();

  void ShowOffer(int coins, bool withAd);
  void ShowCooldown(int coins, TimeSpan left);

  // Sent when coins become available or stop being so, not at each tick of the countdown. Init can
  // already send it, so a later subscriber may miss that one.
  Signal<> OfferChanged;

  struct {
    Ref<TextController> TitleText, SubTitleText, ButtonText;
    Ref<ButtonController> GetFreeCoinsButton;
    Ref<Node> AdIcon, ClockIcon, Glitter;
    Ref<CanvasGroup> Pile;
  } Parts;

private:
  Task<> DoCountdown();
  TimeSpan TimeLeft() const;
  void SetLook(bool offer, int coins);

  Placement placement_;
  // What the last UpdateButtonText found, which decides what a press does.
  bool canShowAd_ = false;
};

}
