#pragma once
#include <functional>
#include <memory>

#include "mirel/services/Mirel.h"
#include "mirel/services/coins/CoinsSink.h"
#include "pelto/service/ServiceResponse.h"
#include "platform/task/Task.h"

namespace Mirel {
class IGenericSceneManager;
struct BasePuzzle;
}

namespace Mirel::Coins {

// Both flags are false if the player was to watch an ad and there was none.
using OnSpend = std::function<void(bool watchedAd, bool spentCoins)>;
using OnNetworkError = std::function<void(const ServiceResponse<>&)>;

struct Spending {
  CoinsSinkType SinkType{};
  int Price = 0;                             // 0 stands for the usual price of the sink
  std::shared_ptr<const BasePuzzle> Puzzle;  // for analytics
  bool SkipLoading = false;                  // hides the loading overlay while the server is asked
  bool WaitForAd = false;
  std::function<Task<ServiceResponse<>>()> SpecificPurchaseMethod;  // replaces the usual call that charges the coins

  Coins::OnSpend OnSpend;
  std::function<void()> OnSkip;               // the player has closed the ad early, or the dialog about missing coins
  std::function<void()> OverlayExitCallback;  // called after OnSkip if the player has closed the dialog
  Coins::OnNetworkError OnNetworkError;       // for the usual call
};

// If there are too few coins, the player watches an ad. Trying again after a network error never charges twice.
void SpendCoins(IGenericSceneManager& screen, Spending);
void SpendPowerUpCoins(IGenericSceneManager& screen, CoinsSinkType, std::shared_ptr<const BasePuzzle>, OnSpend,
                       std::function<void()> onSkip, OnNetworkError);

}
