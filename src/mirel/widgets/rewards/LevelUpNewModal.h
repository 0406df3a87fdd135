#pragma once
#include "mirel/widgets/dialogs/BasicModalController.h"
#include "mirel/widgets/rewards/CoinUpdateModalController.h"

namespace Mirel::Dialogs {

// Hands over the coins for a new level. Its medal comes with the old number and turns over to the new one.
class LevelUpNewModalController : public CoinUpdateModalController {
public:
  void Announce(int level, int coins);  // after Init or Describe, whose title and subtitle it replaces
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

// For the level-up coins that wait in the wallet; an error if none do. The two actions are those of CoinUpdate.
LegacyModalSceneData LevelUpNew(IGenericSceneManager& screen, Action callback, Action updateWalletAction);

// Only tells of a level, without its coins.
LegacyModalSceneData LevelUp(int level, Wire::ReceivableSourceId, Action onContinue);

}
