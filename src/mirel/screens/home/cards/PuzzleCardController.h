/*
 * Provides a button whose click can be taken over by another action, which receives the card and
 * can still call OpenModalityModal to run the usual one.
 */
#pragma once
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel::Home {

class PuzzleCardController : public ButtonController {
public:
  using CardAction = std::function<void(PuzzleCardController&)>;

  // Names the base class because a plain virtual call would reach the override below and run the
  // onboarding action again.
  void OpenModalityModal() { ButtonController::PerformClickAction(); }

  // The action replaces the usual one while a tutorial is shown.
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
