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

// Sends the profile to the server, and shows why the server refuses a name.
class ProfileUpdateCallerController : public Component {
public:
  using Call = std::function<Task<ServiceResponse<ProfileUpdateResponse>>()>;
  static constexpr int CharacterLimit = 16;

  static ProfileUpdateCallerController& Add(Builder& column);

  // Lets the player try again if the call fails. Does nothing if an earlier call isn't finished.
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
