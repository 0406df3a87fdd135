#pragma once
#include "drive/Drive.h"
#include "platform/motion/Motion.h"
#include "platform/object/Node.h"

namespace Drive {

// The hand that a video shows at the place of the player's finger. It lies above everything and catches no press.
class ShownHand {
public:
  ShownHand() = default;
  ~ShownHand();
  ShownHand(const ShownHand&) = delete;

  // Returns the seconds until the hand may press. Between letter keys it moves faster.
  float Approach(Vec2 pixel);
  void PressAt(Vec2 pixel);
  void Lift();  // the hand disappears if it doesn't move to another press soon

private:
  void Build();
  bool IsTyping(Vec2 goal) const;

  Ref<Node> canvas_, hand_;
  Motion motion_;
};

}
