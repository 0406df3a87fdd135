#pragma once
#include "mirel/services/Mirel.h"
#include "platform/input/PointerAction.h"
#include "platform/motion/Motion.h"
#include "platform/object/Component.h"

namespace Mirel {

// Makes the button on this node a little smaller while it is pressed.
class ButtonVfx : public Component {
public:
  float PressedScale = 0.95f;

protected:
  void Enabled() override;
  void Disabled() override;

private:
  void ScaleTo(float scale, float seconds);

  PointerAction press_;
  Motion scaling_;
};

}
