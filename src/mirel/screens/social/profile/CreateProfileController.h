#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Social {

class ProfileUpdateCallerController;

// The form is a part of the page, so the player can still open other tabs.
class CreateProfileController : public Component {
public:
  static CreateProfileController& Add(Builder& page);  // hidden at first

  void Show(IGenericSceneManager&, Action onCreated);

private:
  void SpeakOfProfileOnly();

  Ref<TextController> title_, message_;
  Ref<ProfileUpdateCallerController> caller_;
  Ref<ButtonController> submitButton_;
};

}
