#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"
#include "mirel/widgets/rewards/CoinUpdateModalController.h"

namespace Mirel::Dialogs {

// A medal shows the old level and then turns to the new one.
class LevelUpNewModalController : public CoinUpdateModalController {
public:
  // Must be called after Init or Describe, because it replaces the title and the subtitle.
  void Announce(int level, int coins);
  void DidShow() override;

  Ref<Node> Medal;
  Ref<TextController> MedalNumber;

protected:
  void SetCoinText(int value) override;

private:
  void RevealLevel();

  int level_ = 0;
};

extern const Template<LevelUpNewModalController> LevelUpNewTemplate;

// Throws if no coins for a new level wait in the wallet. The two actions are those of CoinUpdate.
LegacyModalSceneData LevelUpNew(IGenericSceneManager& screen, Action callback, Action updateWalletAction);

// Only announces the new level, without its coins.
LegacyModalSceneData LevelUp(int level, Wire::ReceivableSourceId, Action onContinue);

}
