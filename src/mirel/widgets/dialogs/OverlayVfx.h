#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/object/Component.h"

namespace Platform {
class Visual;
}

namespace Mirel::Dialogs {

// Lets a press beside a window close it, as its cross does. A window with a text field ignores the press, so that no
// text is lost. `otherwise` is called if no button has the key Escape.
void CloseWhenPressed(Node& background, std::function<void()> otherwise);

// Darkens what is behind a window. Pressing it closes the window.
class OverlayVfx : public Component {
public:
  void Init(Ref<Visual> overlay);
  Motion Enter() { return FadeTo(1); }
  Motion Exit() { return FadeTo(0); }

  std::function<void()> OnIgnored;  // called when the background is pressed and no button has the key Escape

private:
  Motion FadeTo(float alpha);

  Ref<Visual> overlay_;
  Motion fade_;
};

}
