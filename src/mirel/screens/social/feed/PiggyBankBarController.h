#pragma once
#include "mirel/services/ads/Placements.h"
#include "mirel/services/coins/PiggyBankService.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel {
class LevelBarVfx;
}
namespace Mirel::Tabs {
class TabScene;
}

namespace Mirel::Social {

// Likes fill the piggy bank. If ads are switched on, the player watches one before collecting the coins.
class PiggyBankBarController : public Component {
public:
  static PiggyBankBarController& Add(Builder& column);

  void Init(Tabs::TabScene&);
  void Describe(const Coins::PlayerPiggyBank&, bool withAd);
  // Ends when the number is shown. If coins fly from a node, the first one arrives before that. Each update waits for
  // the one before.
  Task<> UpdatePiggyBank(Coins::PlayerPiggyBank, Ref<Node> from = nullptr);

private:
  void AddFigures(Builder& row);
  void Claim();
  Task<> ReceiveRewarded();
  void OfferCoins();

  Ref<Node> pig_, adIcon_, explanation_;
  Ref<TextController> coins_, size_;
  Ref<LevelBarVfx> bar_;
  Ref<ButtonController> collectButton_, tooltipButton_;

  Ref<Tabs::TabScene> scene_;
  Ref<Coins::PiggyBankService> bank_;
  Ads::RewardedService rewarded_;
  Task<> flight_ = Ready();
  float currentBarPercentage_ = 0;
};

}
