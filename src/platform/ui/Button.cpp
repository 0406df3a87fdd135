#include "platform/ui/Button.h"

#include "platform/object/Guarded.h"

namespace Platform {

void Button::ForceClick() {
  if (!IsInteractable()) return;
  OnClick.Emit();
}

}
