/*
 * Emits OnClick, but only while the button is interactable.
 */
#include "platform/ui/Button.h"

#include "platform/object/Guarded.h"

namespace Platform {

void Button::Click() {
  if (!IsInteractable()) return;
  OnClick.Emit();
}

}
