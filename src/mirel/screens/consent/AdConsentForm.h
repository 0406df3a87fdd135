#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BackManager.h"
#include "pelto/app/Providers.h"
#include "pelto/ui/Template.h"

namespace Mirel {
class ButtonController;
}

namespace Mirel::Consent {

// Asks whether ads may be personalised. Both answers look alike.
class AdConsentForm : public Component, public IBackListener {
public:
  // After this call, the stand-in of the consent service shows its form below this node, in front of all screens.
  static void PresentUnder(Node&, const IManagerProvider&);

  Task<std::optional<bool>> Ask();  // returns nothing if the player goes back
  void OnBackClick() override { answer_.Complete(std::nullopt); }

  Ref<Node> Panel;
  Ref<ButtonController> AgreeButton, DeclineButton;

private:
  Completion<std::optional<bool>> answer_;
};

extern const Template<AdConsentForm> AdConsentFormTemplate;

}
