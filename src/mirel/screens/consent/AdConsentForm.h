#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/BackManager.h"
#include "pelto/app/Providers.h"
#include "pelto/ui/Template.h"

namespace Mirel {
class ButtonController;
}

namespace Mirel::Consent {

// Asks whether ads may be chosen for the player. Both answers look alike.
class AdConsentForm : public Component, public IBackListener {
public:
  // From now on the consent service's stand-in shows its form below this node, above all screens.
  static void PresentUnder(Node&, const IManagerProvider&);

  Task<std::optional<bool>> Ask();  // nothing if the player goes back
  void OnBackClick() override { answer_.Complete(std::nullopt); }

  Ref<Node> Panel;
  Ref<ButtonController> AgreeButton, DeclineButton;

private:
  Completion<std::optional<bool>> answer_;
};

extern const Template<AdConsentForm> AdConsentFormTemplate;

}
