#pragma once
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/ui/Builder.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Social {

class ProfileUpdateCallerController;

// Asks a player without a profile for a name. It lies in the page, so the other tabs stay within reach.
class CreateProfileController : public Component {
public:
  static CreateProfileController& Add(Builder& page);  // hidden

  void Show(IGenericSceneManager&, Action onCreated);

private:
  void SpeakOfProfileOnly();

  Ref<TextController> title_, message_;
  Ref<ProfileUpdateCallerController> caller_;
  Ref<ButtonController> submitButton_;
};

}
