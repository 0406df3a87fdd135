#pragma once
#include "drive/Drive.h"
#include "platform/motion/Motion.h"
#include "platform/object/Node.h"

namespace Drive {

// The hand that a video shows where the player's finger is. It lies above everything and catches no press.
class ShownHand {
public:
  static constexpr float ApproachSeconds = 0.7f;

  ShownHand() = default;
  ~ShownHand();
  ShownHand(const ShownHand&) = delete;

  void Approach(Vec2 pixel);  // is there after ApproachSeconds
  void PressAt(Vec2 pixel);
  void Lift();  // it leaves unless it approaches something soon

private:
  void Build();

  Ref<Node> canvas_, hand_;
  Motion motion_;
};

}
