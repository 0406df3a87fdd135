#pragma once
#include "mirel/services/social/Profiles.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "pelto/app/IApplication.h"
#include "pelto/service/ServiceResponse.h"
#include "pelto/ui/Builder.h"

namespace Mirel {
class PromoCodeVfx;
}

namespace Mirel::Social {

// The field for the player's name. It makes the call that saves a profile, and shows why the server refuses a name.
class ProfileUpdateCallerController : public Component {
public:
  using Call = std::function<Task<ServiceResponse<ProfileUpdateResponse>>()>;
  static constexpr int CharacterLimit = 16;

  static ProfileUpdateCallerController& Add(Builder& column);

  // Under the loading overlay, with the offer to try again. A second call while one is under way is ignored.
  void ProfileServiceCall(IApplication&, Call, Action onSuccess);

  Ref<TextField> PlayerName;
  Ref<TextController> NameInstructionsText;

private:
  Task<> Send(Ref<IApplication>, Call, Action onSuccess);
  void ShowErrorFeedback(Wire::ProfileUsernameUpdateResult);
  void UpdateCharacterNumber(const std::string& text);

  Ref<TextController> counter_;
  Ref<PromoCodeVfx> feedback_;
  Task<> sending_ = Ready();
};

}
