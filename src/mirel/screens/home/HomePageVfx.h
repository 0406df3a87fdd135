#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/object/Node.h"

namespace Platform {
class Image;
}

namespace Mirel::Home {

// Animates a start page that has a few large buttons below a logo: in when it opens, and out when a game begins.
class HomePageVfx : public Component {
public:
  static constexpr float Interval = 0.2f;                  // between the starts of two buttons
  static constexpr float NewPuzzleAttentionCooldown = 10;  // seconds

  void EnterHome();
  void GoToGameplay(std::function<void()> onGone);
  void NewPuzzleAttentionLoop();  // the second button bounces now and then
  void NewPuzzleBounce();

  std::vector<Ref<Node>> CenterButtons;
  Ref<Image> Logo;
  Ref<Node> Settings;
  Ref<Node> ButtonFinalPos, LogoFinalPos;  // where they go

private:
  Motion gameplayTween_, attentionTween_, buttonBounce_;
};

}
