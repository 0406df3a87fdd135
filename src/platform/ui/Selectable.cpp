#include "platform/ui/Selectable.h"

#include "platform/object/Node.h"
#include "platform/ui/CanvasGroup.h"

namespace Platform {

void Selectable::SetInteractable(bool interactable) {
  CanBeUsed = interactable;
  UpdateState();
}

bool Selectable::IsInteractable() const { return CanBeUsed && Working() && CanvasGroup::CanInteract(Owner()); }

bool Selectable::Press(const Pointer&) {
  Held = true;
  UpdateState();
  return true;
}

void Selectable::Release(const Pointer&) {
  Held = false;
  UpdateState();
}

void Selectable::PointerEnters(const Pointer& pointer) {
  Hovered = pointer.Device == PointerDevice::Mouse || pointer.Pressed;
  UpdateState();
}

void Selectable::PointerLeaves(const Pointer&) {
  Hovered = false;
  UpdateState();
}

SelectionState Selectable::CurrentState() const {
  if (!IsInteractable()) return SelectionState::Disabled;
  if (Held && Hovered) return SelectionState::Pressed;
  if (IsSelected()) return SelectionState::Selected;
  return Hovered || Held ? SelectionState::Highlighted : SelectionState::Normal;
}

void Selectable::UpdateState(bool instant) {
  auto next = CurrentState();
  if (next == Now && !instant) return;
  Now = next;
  DoStateTransition(Now, instant);
}

void Selectable::Enabled() { UpdateState(true); }

void Selectable::Disabled() {
  Held = Hovered = false;
  Now = SelectionState::Normal;
}

}
