/*
 * Shows the question about personalised ads and returns the player's answer. PresentUnder installs
 * the function that opens the form, the template builds it, and Ask connects the buttons and waits
 * for one of them or for the back action.
 */
#include "mirel/screens/consent/AdConsentForm.h"

#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/ShowOnTop.h"
#include "pelto/text/TextKeys.h"
#include "platform/device/ConsentForms.h"
#include "platform/motion/Animate.h"

namespace Mirel::Consent {

void AdConsentForm::PresentUnder(Node& parent, const IManagerProvider& managers) {
  // The managers are captured by reference, so they must live as long as this function may be
  // called.
  ConsentForms::Current().Present = [parent = Ref(parent), &managers] {
    return Dialogs::ShowOnTop(parent, managers.GetManager<BackManager>(), AdConsentFormTemplate, &AdConsentForm::Ask);
  };
}

Task<std::optional<bool>> AdConsentForm::Ask() {
  AgreeButton->SetClick([this] { answer_.Complete(true); });
  // A refusal is false, which differs from the empty result of going back without an answer.
  DeclineButton->SetClick([this] { answer_.Complete(false); });
  // Marks the earlier answer when the form is opened again: true marks AgreeButton, false
  // DeclineButton, and without an answer neither is marked.
  if (auto agreed = ConsentForms::Current().Agreed)
    (*agreed ? AgreeButton : DeclineButton)->InnerButton().SetSelected(true);
  Panel->Place.SetScale(0.8f);
  // Not awaited, so the buttons can be used while the panel still grows.
  Animate(Panel).Scale(1, 0.2f).With(Ease::OutBack);
  return answer_.Wait();
}

const Template<AdConsentForm> AdConsentFormTemplate = [](Builder& ui) -> AdConsentForm& {
  auto all = ui.Filling("AdConsentForm");
  auto& form = all.Add<AdConsentForm>();
  Dialogs::AddScrim(all);
  auto panel = Dialogs::DialogPanel(all);
  form.Panel = panel.Here;
  Dialogs::DialogIcon::Add(panel, "shield", "brand");
  panel.Text("heading", TextKey::idfa_modal_title);
  Dialogs::DialogMessage(panel, TextKey::idfa_modal_description);
  panel.Text("small", TextKey::idfa_modal_change_settings);

  auto buttons = Dialogs::DialogButtons(panel);
  form.DeclineButton =
      Clickable("Decline", buttons.Button("Ghost", {.Text = TextKey::idfa_modal_later_button, .Grow = 1}));
  form.AgreeButton = Clickable("Agree", buttons.Button("Ghost", {.Text = TextKey::idfa_modal_relevant_ads, .Grow = 1}));
  return form;
};

}
