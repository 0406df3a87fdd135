#pragma once
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel::Home {

// The button of one game's card.
class PuzzleCardController : public ButtonController {
public:
  using CardAction = std::function<void(PuzzleCardController&)>;

  void OpenModalityModal() { ButtonController::PerformClickAction(); }

  // What a tap does instead, while a tutorial leads the player.
  void AddOnboardingClickAction(CardAction action) { onboardingClickAction_ = std::move(action); }
  void ClearOnboardingClickAction() { onboardingClickAction_ = {}; }

protected:
  void PerformClickAction() override {
    if (onboardingClickAction_) return onboardingClickAction_(*this);
    OpenModalityModal();
  }

private:
  CardAction onboardingClickAction_;
};

}
