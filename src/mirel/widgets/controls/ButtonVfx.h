/*
 * Declares a component that listens for presses on its node while enabled and scales the node in
 * answer.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "platform/input/PointerAction.h"
#include "platform/motion/Motion.h"
#include "platform/object/Component.h"

namespace Mirel {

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
