#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/object/Component.h"

namespace Platform {
class Visual;
}

namespace Mirel::Dialogs {

// Fades the scrim behind a dialog in and out. A press on it is Escape. Without a scrim it does nothing.
class OverlayVfx : public Component {
public:
  void Init(Ref<Visual> overlay);  // makes it invisible
  Motion Enter() { return FadeTo(1); }
  Motion Exit() { return FadeTo(0); }

  std::function<void()> OnIgnored;  // the scrim was pressed, and no button is marked with Key::Escape

private:
  Motion FadeTo(float alpha);

  Ref<Visual> overlay_;
  Motion fade_;
};

}
