#pragma once
#include "mirel/widgets/rewards/RewardModal.h"
#include "wire/Wallet.h"

namespace Mirel::Dialogs {

struct CoinUpdateModalContext {
  Ads::RewardedService RewardedService;  // multiplies the coins, or is null
  Wire::ReceivableModel Receivable;
  Action Callback;            // called when the dialog has closed
  Action UpdateWalletAction;  // lets the coins fly to the header before the dialog closes
};

// Gives the player coins that wait in the wallet. An ad can multiply those for a level or a mission.
class CoinUpdateModalController : public RewardModal {
public:
  void Init(CoinUpdateModalContext);
  void Describe(const Wire::ReceivableModel&, bool showDouble);

protected:
  virtual void SetCoinText(int value);

private:
  Task<bool> Claim(bool useMultiplier);  // tries again until it succeeds; only the first call has an effect
  Task<> Collect() override;
  void OnAdWatched() override { Run(Multiply()); }
  Task<> Multiply();

  CoinUpdateModalContext context_;
  bool showDouble_ = false;
  bool claimed_ = false;
};

extern const Template<CoinUpdateModalController> CoinUpdateTemplate;

LegacyModalSceneData CoinUpdate(CoinUpdateModalContext);

}
