#pragma once
#include "mirel/play/completion/ResultPage.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel::Play {

class ExpUpdateModalView;

struct ExpOverlayContext {
  PuzzleType Type{};
  int ExpValue = 0;
  ResultBonus Bonus;
  bool CanLevelUpWithReward = false;

  Action OnDoubleButtonClick;  // if empty, no doubling is offered; answered by OnDoubleCancel or OnDoubleFinished
  Action OnCollected;          // the player takes the reward as it is
  Action OnClosed;             // the panel is gone; coins that fly to the header now come from there
};

// Covers the completion screen with what the puzzle has earned, until the player collects or doubles it.
class ExpOverlayController : public Component {
public:
  static ExpOverlayController& Add(Builder& page);  // the node is hidden until it is filled

  void Init(ExpOverlayContext);  // opens the panel; called once for each reward

  void OnDoubleCancel() { tryingToDouble_ = false; }
  void OnDoubleFinished(int xpTotal, const ResultBonus&);  // shows the doubled reward, and closes
  void CloseOverlay() { Close(/*rewardedWatched=*/false); }

private:
  void ShowReward(int xp, const ResultBonus&);
  void OnCloseClicked();
  void OnDoubleClicked();
  void Close(bool rewardedWatched);

  ExpOverlayContext context_;
  bool tryingToDouble_ = false;
  bool closing_ = false;
  Ref<ExpUpdateModalView> view_;
  Ref<ButtonController> closeButton_;
};

}
