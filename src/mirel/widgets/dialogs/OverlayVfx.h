#pragma once
#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/object/Component.h"

namespace Platform {
class Visual;
}

namespace Mirel::Dialogs {

// Fades the scrim behind a dialog in and out. Without a scrim it does nothing.
class OverlayVfx : public Component {
public:
  void Init(Ref<Visual> overlay);  // makes it invisible
  Motion Enter() { return FadeTo(1); }
  Motion Exit() { return FadeTo(0); }

private:
  Motion FadeTo(float alpha);

  Ref<Visual> overlay_;
  Motion fade_;
};

}
