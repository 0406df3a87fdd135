#pragma once
#include <functional>
#include <vector>

#include "pelto/animation/KinoratorBase.h"
#include "pelto/effects/GlintraCustomize.h"
#include "pelto/ui/Template.h"
#include "platform/object/Signal.h"

namespace Pelto {

struct UfoFlight {
  Vec2 StartingPos, TargetPos;          // in the world
  float StartDelay = 0, GotoDelay = 0;  // seconds before the item appears, and before it starts to fly
  bool CenterOut = false;               // the item first moves from the middle of its source to StartingPos
  bool Pops = false;                    // the item has no target and bursts where it is
};

// A coin, a star or a letter that flies over the screen. It appears with Intro, or with IntroPositive if it comes out
// of its source, flies with GoToTarget, and disappears with Outro, or with Collect if it bursts on the way.
class GlintraUfo : public Component {
public:
  float DelayBeforeKill = 0.3f;  // seconds that the trail takes to fade

  void Setup(const std::vector<GlintraCustomizeProperties>&);

  // `OnComplete` is always emitted once, when nothing of the item is visible any more.
  void PlayAnimation(const UfoFlight& flight) { Run(Fly(flight)); }
  // Lets the item burst where it is. It doesn't arrive.
  void PlayCancelAnim();

  Signal<> OnTargetReached;
  std::function<void()> OnComplete;

private:
  Task<> Fly(UfoFlight);
  Task<> Leave(KinorationPreset, float delay = 0);

  bool leaving_ = false;
};

Template<GlintraUfo> UfoOf(std::string icon, std::string color);

}
