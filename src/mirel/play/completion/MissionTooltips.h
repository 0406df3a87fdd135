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

// A card that appears for a moment and adds the puzzle's XP to the mission's bar.
class SeasonalMissionTooltipController : public Component {
public:
  static SeasonalMissionTooltipController& Add(Builder&);  // hidden until Play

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

// The cards above the footer with the progress of the missions. They take no presses.
class MissionTooltipContainerController : public Component {
public:
  static MissionTooltipContainerController& Add(Node& footer);

  void ShowFixedMissionTooltip();  // tells for a few seconds that a reward is ready, as soon as no dialog hides it

  void Init(const Wire::XpComputeResultModel&);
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
