#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"
#include "wire/Progress.h"

namespace Mirel {
class LevelBarVfx;
}
namespace Mirel::Missions {
class BadgeIconController;
}

namespace Mirel::Play {

// Comes in, lets stars fly to its badge, moves the mission's bar by the puzzle's XP, and goes.
class SeasonalMissionTooltipController : public Component {
public:
  static SeasonalMissionTooltipController& Add(Builder&);  // the node is hidden until it is filled

  void FillInfo();  // shows the mission as it was before the XP
  Task<> Play();

  Wire::MissionAddXpResultModel Result;
  bool AnimationComplete = false;  // the stars have arrived

private:
  void SetProgressText(int amount);

  Ref<Missions::BadgeIconController> badge_;
  Ref<TextController> name_, description_, progressText_;
  Ref<LevelBarVfx> progressBar_;
};

// The cards above the footer that tell what a puzzle did for the missions. They take no taps.
class MissionTooltipContainerController : public Component {
public:
  static MissionTooltipContainerController& Add(Node& footer);

  void ShowFixedMissionTooltip();  // a reward is ready; for a few seconds, once no dialog hides it

  void Init(const Wire::XpComputeResultModel&);  // a hidden card for each seasonal mission that it moved
  void UpdateCurrentXp(const Wire::XpComputeResultModel&);
  void Animate();
  bool AnimationComplete() const;
  void ExecuteAfterAnimation(Action);

private:
  Task<> FlashFixedMissionTooltip();
  Task<> WaitThen(Action);

  Ref<Node> fixedTooltip_;
  std::vector<Ref<SeasonalMissionTooltipController>> tooltips_;
};

}
