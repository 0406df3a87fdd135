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

  Action OnDoubleButtonClick;  // empty if no doubling is offered; ends with OnDoubleCancel or OnDoubleFinished
  Action OnCollected;          // the player takes the reward without doubling it
  Action OnClosing;            // the panel begins to close, and coins can fly from it to the header
};

// Covers the completion screen with the reward, until the player collects or doubles it.
class ExpOverlayController : public Component {
public:
  static ExpOverlayController& Add(Builder& page);  // hidden until Init

  void Init(ExpOverlayContext);

  void OnDoubleCancel() { tryingToDouble_ = false; }
  void OnDoubleFinished(int xpTotal, const ResultBonus&);  // also closes the panel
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
