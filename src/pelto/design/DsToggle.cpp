/*
 * Adds an on/off state to a button, stored as its selection, and tells listeners only when it
 * changes.
 */
#include "pelto/design/DsToggle.h"

#include "platform/object/Guarded.h"

namespace Pelto {

void DsToggle::SetIsOn(bool on) {
  if (IsOn() == on) return;
  SetSelected(on);
  // Iterates over a copy, so a listener may add or remove listeners.
  for (auto& listener : std::vector(OnValueChanged)) Guarded("A toggle's listener failed", listener, on);
}

void DsToggle::Click(const Pointer& pointer) {
  // The state changes before the button's own click handling, which therefore finds the new value.
  if (IsInteractable()) SetIsOn(!IsOn());
  DsButton::Click(pointer);
}

}
