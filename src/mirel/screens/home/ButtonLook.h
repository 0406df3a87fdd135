#pragma once
#include "pelto/design/DsButton.h"

namespace Mirel::Home {

// The names of a box and of a text colour in the design system.
struct ButtonLook {
  std::string Solid, Ink;
};

// Gives the button this look even while it is disabled.
inline void SetLook(Pelto::DsButton& button, const ButtonLook& look) {
  using enum Platform::SelectionState;
  button.SetTransitionConfigList({{look.Solid, {{Normal, look.Solid, look.Ink}, {Disabled, look.Solid, look.Ink}}}});
}

}
