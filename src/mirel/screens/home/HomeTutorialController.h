#pragma once
#include "mirel/widgets/controls/ButtonController.h"

namespace Mirel {
class IGenericSceneManager;
}
namespace Mirel::Tutorial {
class TutorialController;
}

namespace Mirel::Home {

// The tutorial that is shown after the player's first streak. It counts as seen when it opens.
class HomeTutorialController : public Component {
public:
  void Init(IGenericSceneManager&);

  bool IsFlameTutorialEnabled() const;
  void OpenFlameTutorial();
  bool IsOpen() const;

private:
  IGenericSceneManager* screen_ = nullptr;
  Ref<Tutorial::TutorialController> tutorial_;
};

}
