#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "platform/motion/Motion.h"
#include "platform/object/Node.h"

namespace Platform {
class Image;
}

namespace Mirel::Home {

// Animates a start page with a logo and a few large buttons. No screen of the game uses it.
class HomePageVfx : public Component {
public:
  static constexpr float Interval = 0.2f;                  // how many seconds later each button starts
  static constexpr float NewPuzzleAttentionCooldown = 10;  // in seconds

  void EnterHome();
  void GoToGameplay(std::function<void()> onGone);
  void NewPuzzleAttentionLoop();  // lets the second button bounce from time to time
  void NewPuzzleBounce();

  std::vector<Ref<Node>> CenterButtons;
  Ref<Image> Logo;
  Ref<Node> Settings;
  Ref<Node> ButtonFinalPos, LogoFinalPos;

private:
  Motion gameplayTween_, attentionTween_, buttonBounce_;
};

}
