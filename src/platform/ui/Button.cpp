#include "platform/ui/Button.h"

#include "platform/object/Guarded.h"

namespace Platform {

void Button::ForceClick() {
  if (!IsInteractable()) return;
  for (auto& action : std::vector(OnClick)) Guarded("A button's action failed", action);
}

}
