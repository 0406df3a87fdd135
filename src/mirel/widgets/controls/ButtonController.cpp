/*
 * Puts one replaceable action behind a design system button. Clicks pass through CallAction, which
 * filters out repeated ones, and then PerformClickAction, which subclasses may override.
 * ForceClick goes straight to the latter and so skips the filters.
 */
#include "mirel/widgets/controls/ButtonController.h"

#include "pelto/ui/TextController.h"
#include "platform/frame/Engine.h"

namespace Mirel {

void ButtonController::Created() {
  InnerButton().OnClick.Subscribe(*this, [this] { CallAction(); });
}

void ButtonController::SetClick(Action action, bool force) {
  if (!action) throw std::invalid_argument("The button '" + Owner().Path() + "' was given an empty action");
  if (onClick_ && !force) throw std::logic_error("Trying to set Button action more than once");
  onClick_ = std::move(action);
  // SetSingleClick relies on this reset and sets its flag only after calling SetClick.
  isSingleClick_ = false;
}

void ButtonController::SetSingleClick(Action action, bool force) {
  SetClick(std::move(action), force);
  isSingleClick_ = true;
}

void ButtonController::AddClickAction(Action action) {
  // Moves the old action into the new one, so it works with or without an earlier action and
  // doesn't meet SetClick's check for a second one.
  onClick_ = [first = std::move(onClick_), then = std::move(action)] {
    if (first) first();
    then();
  };
}

void ButtonController::SetLabel(const Words& text) {
  auto* label = Owner().FindBelow<TextController>();
  if (!label) throw std::logic_error("The button '" + Owner().Path() + "' has no label");
  label->SetText(text);
}

void ButtonController::CallAction() {
  double now = Engine::Current().Time.Time();
  if (now < debounceEnd_ || (isSingleClick_ && alreadyClicked_)) return;
  if (!onClick_) throw std::logic_error("The button '" + Owner().Path() + "' was clicked before setting the action");

  // A press at 10.00 s blocks others until 10.10 s: one at 10.05 s is dropped, one at 10.12 s
  // runs.
  debounceEnd_ = now + DeBounceSeconds;
  PerformClickAction();
  alreadyClicked_ = true;
}

void ButtonController::PerformClickAction() {
  auto action = onClick_;  // copied, because the action may replace itself
  if (action) action();
}

}
