/*
 * Declares the controller of the level pill, whose references must be set before the first update,
 * because Number, Bar and, for the animation, Stars are used without a check.
 */
#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Pelto {
class GlintraUfoGenerator;
}

namespace Wire {
struct PlayerLevelModel;
}

namespace Mirel {

class LevelHeaderController : public Component {
public:
  void SetPlayerLevel(const Wire::PlayerLevelModel&);
  // Also lets stars fly in if `playExpAnimation` is set.
  void AnimateOnXPChange(const Wire::PlayerLevelModel&, bool playExpAnimation);

  Ref<ButtonController> Button;
  Ref<TextController> Number;
  Ref<ProgressBar> Bar;
  Ref<GlintraUfoGenerator> Stars;
};

}
