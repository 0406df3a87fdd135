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

// Called when the player gets what he wanted to buy. Neither flag is set if an ad was to pay for it and there was none.
using OnSpend = std::function<void(bool watchedAd, bool spentCoins)>;
using OnNetworkError = std::function<void(const ServiceResponse<>&)>;

struct Spending {
  CoinsSinkType SinkType{};
  int Price = 0;                             // the sink's own, unless it is above 0
  std::shared_ptr<const BasePuzzle> Puzzle;  // for analytics
  bool SkipLoading = false;                  // no loading overlay while the server is asked
  bool WaitForAd = false;
  std::function<Task<ServiceResponse<>>()> SpecificPurchaseMethod;  // charges the wallet in place of the usual call

  Coins::OnSpend OnSpend;
  std::function<void()> OnSkip;               // the ad was closed early, or the no-coins dialog was
  std::function<void()> OverlayExitCallback;  // after OnSkip, if it was the dialog
  Coins::OnNetworkError OnNetworkError;       // of the usual call
};

// How the player pays: with coins; if he has too few, with an ad; if no ad will do, he is told that coins are missing.
// Trying again after a network error never charges twice.
void SpendCoins(IGenericSceneManager& screen, Spending);
void SpendPowerUpCoins(IGenericSceneManager& screen, CoinsSinkType, std::shared_ptr<const BasePuzzle>, OnSpend,
                       std::function<void()> onSkip, OnNetworkError);

}
