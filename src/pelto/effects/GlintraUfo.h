#pragma once
#include <functional>
#include <vector>

#include "pelto/animation/KinoratorBase.h"
#include "pelto/effects/GlintraCustomize.h"
#include "pelto/ui/Template.h"
#include "platform/object/Signal.h"

namespace Pelto {

// The way of one flying item.
struct UfoFlight {
  Vec2 StartingPos, TargetPos;          // in the world
  float StartDelay = 0, GotoDelay = 0;  // seconds before it shows, and before it sets out
  bool CenterOut = false;               // comes out of its source before it stands at its start
  bool Pops = false;                    // has no target and bursts where it is
};

// A coin, a star or a letter that flies over the screen. Its animator knows how it comes (Intro, or IntroPositive out
// of its source), flies (GoToTarget) and goes (Outro, or Collect when it bursts on the way).
class GlintraUfo : public Component {
public:
  float DelayBeforeKill = 0.3f;  // how long its trail takes to fade

  void Setup(const std::vector<GlintraCustomizeProperties>&);

  // `OnTargetReached` is called when it arrives; `OnComplete` when nothing of it is left to see, once in any case.
  void PlayAnimation(const UfoFlight& flight) { Run(Fly(flight)); }
  // It bursts where it is and arrives nowhere.
  void PlayCancelAnim();

  Signal<> OnTargetReached;
  std::function<void()> OnComplete;

private:
  Task<> Fly(UfoFlight);
  Task<> Leave(KinorationPreset, float delay = 0);

  bool leaving_ = false;
};

// An icon with a trail of its colour.
Template<GlintraUfo> UfoOf(std::string icon, std::string color);

}
