#pragma once
#include "mirel/services/levels/Experience.h"
#include "pelto/ui/Builder.h"

namespace Pelto {
class GlintraUfoGenerator;
}

namespace Mirel {
class LevelBarVfx;
}

namespace Mirel::Play {

// Shows the player's level, and fills its bar with the XP that the puzzle has earned.
class LevelCompleteController : public Component {
public:
  static LevelCompleteController& Add(Builder& scrollingColumn);

  void InitCompleted(const Wire::PlayerLevelModel&);
  // Shows the level before the gain, and the gain as a paler bar.
  void InitForAnimation(const Wire::PlayerLevelModel& previous, const Wire::PlayerLevelModel& current, int expGained);
  void DoubleXp(const Wire::PlayerLevelModel& current, int expGained);  // makes the gain larger before the animation

  void Animate();  // fills the bar once more for each new level
  void SkipToEnd() { InitCompleted(to_); }

private:
  void AddTitle(Builder& card);
  void AddBar(Builder& card);

  void SetGoal(const Wire::PlayerLevelModel&, std::string expEarned);
  void ShowLevel(int level, int xpLeft);
  void FlyStars();
  void FillBar();
  void CountXpLeft();

  Wire::PlayerLevelModel from_, to_;
  Ref<TextController> levelIndicator_, expEarned_, expReward_;
  Ref<Node> star_;
  Ref<LevelBarVfx> xpBar_;
  Ref<ProgressBar> newXp_;
  Ref<GlintraUfoGenerator> stars_;
};

}
