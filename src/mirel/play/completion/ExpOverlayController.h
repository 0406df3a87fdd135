#pragma once
#include "mirel/play/completion/ResultPage.h"
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel::Dialogs {
class CollectibleOverlayView;
class ModalVfx;
class OverlayVfx;
}

namespace Mirel::Play {

struct ExpOverlayContext {
  PuzzleType Type{};
  int ExpValue = 0;
  ResultBonus Bonus;
  bool CanLevelUpWithReward = false;

  Action OnDoubleButtonClick;  // if empty, no doubling is offered; answered by OnDoubleCancel or OnDoubleFinished
  Action OnCollected;          // the player takes the reward as it is
  Action LetCoinsFly;          // they set out from the panel
  Action OnClosed;             // the panel is gone
};

// Covers the completion screen with what the puzzle has earned, until the player collects or doubles it.
class ExpOverlayController : public Component {
public:
  static ExpOverlayController& Add(Builder& page);  // hidden

  void Init(ExpOverlayContext);  // opens it, as often as there is a reward

  void OnDoubleCancel() { tryingToDouble_ = false; }
  void OnDoubleFinished(int xpGained, const ResultBonus&);  // shows the doubled reward, and closes
  void CloseOverlay() { Run(Close(/*delay=*/0)); }

private:
  void ShowReward(int xp, const ResultBonus&);
  void OnCloseClicked();
  void OnDoubleClicked();
  Task<> Close(float delay);

  ExpOverlayContext context_;
  bool tryingToDouble_ = false;
  bool closing_ = false;
  Ref<Dialogs::CollectibleOverlayView> view_;
  Ref<Dialogs::ModalVfx> panelVfx_;
  Ref<Dialogs::OverlayVfx> scrimVfx_;
};

}
