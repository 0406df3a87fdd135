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

// The player's level in the header, and how far he is on the way to the next.
class LevelHeaderController : public Component {
public:
  void SetPlayerLevel(const Wire::PlayerLevelModel&);
  void AnimateOnXPChange(const Wire::PlayerLevelModel&, bool playExpAnimation);  // the same, and stars fly in

  Ref<ButtonController> Button;
  Ref<TextController> Number;
  Ref<ProgressBar> Bar;
  Ref<GlintraUfoGenerator> Stars;
};

}
