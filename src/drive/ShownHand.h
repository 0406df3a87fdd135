#pragma once
#include "drive/Drive.h"
#include "platform/motion/Motion.h"
#include "platform/object/Node.h"

namespace Drive {

// The hand that a video shows where the player's finger is. It lies above everything and catches no press.
class ShownHand {
public:
  ShownHand() = default;
  ~ShownHand();
  ShownHand(const ShownHand&) = delete;

  // Gives the seconds until it may press. From one letter key to the next it hurries, as a typist does.
  float Approach(Vec2 pixel);
  void PressAt(Vec2 pixel);
  void Lift();  // it leaves unless it approaches something soon

private:
  void Build();
  bool IsTyping(Vec2 goal) const;

  Ref<Node> canvas_, hand_;
  Motion motion_;
};

}
