#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel {

class IGenericSceneManager;

namespace Flame {
struct FlameData;
}

// The flame is hidden until the player has had a streak.
class FlameHeaderIconController : public Component {
public:
  void Init(IGenericSceneManager&);
  void Refresh();
  void UpdateFlame(const Flame::FlameData&);

  Ref<ButtonController> Button;
  Ref<DsImage> Icon;
  Ref<TextController> DaysBurning;

private:
  void OpenStatus();

  IGenericSceneManager* screen_ = nullptr;
};

}
