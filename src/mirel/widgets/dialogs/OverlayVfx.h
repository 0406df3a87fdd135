#pragma once
#include <functional>

#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/object/Component.h"

namespace Platform {
class Visual;
}

namespace Mirel::Dialogs {

// Pressing the background works like the Escape key.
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
