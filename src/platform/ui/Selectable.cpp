#include "platform/ui/Selectable.h"

#include "platform/object/Node.h"
#include "platform/ui/CanvasGroup.h"

namespace Platform {

void Selectable::SetInteractable(bool interactable) {
  interactable_ = interactable;
  UpdateState();
}

bool Selectable::IsInteractable() const { return interactable_ && Working() && CanvasGroup::CanInteract(Owner()); }

bool Selectable::Press(const Pointer&) {
  pressed_ = true;
  UpdateState();
  return true;
}

void Selectable::Release(const Pointer&) {
  pressed_ = false;
  UpdateState();
}

void Selectable::PointerEnters(const Pointer& pointer) {
  hovered_ = pointer.Device == PointerDevice::Mouse || pointer.Pressed;
  UpdateState();
}

void Selectable::PointerLeaves(const Pointer&) {
  hovered_ = false;
  UpdateState();
}

SelectionState Selectable::CurrentState() const {
  if (!IsInteractable()) return SelectionState::Disabled;
  if (pressed_ && hovered_) return SelectionState::Pressed;
  if (IsSelected()) return SelectionState::Selected;
  return hovered_ || pressed_ ? SelectionState::Highlighted : SelectionState::Normal;
}

void Selectable::UpdateState(bool instant) {
  auto next = CurrentState();
  if (next == state_ && !instant) return;
  state_ = next;
  DoStateTransition(state_, instant);
}

void Selectable::Enabled() { UpdateState(true); }

void Selectable::Disabled() {
  pressed_ = hovered_ = false;
  state_ = SelectionState::Normal;
}

}
