/*
 * Runs a form on the page in which the player enters a name to create a profile. Add builds the
 * form; Show adapts its texts to the configured layout, connects the button and the name field,
 * and only then makes it visible. The request itself goes through ProfileUpdateCallerController,
 * which gets the service call and the callback as functions.
 */
#include "mirel/screens/social/profile/CreateProfileController.h"

#include "mirel/screens/social/Looks.h"
#include "mirel/screens/social/profile/ProfileUpdateCallerController.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/social/ProfileService.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel::Social {

CreateProfileController& CreateProfileController::Add(Builder& page) {
  auto panel = Dialogs::DialogPanel(page).Named("CreateProfile");
  auto& create = panel.Add<CreateProfileController>();
  auto picture = panel.Row({.Stretch = false});
  AddThreeFaces(picture, 140);
  create.title_ = panel.Text("heading", TextKey::social_onboarding_first_access_title);
  create.message_ = Dialogs::DialogMessage(panel, TextKey::social_onboarding_first_access_text);
  create.caller_ = ProfileUpdateCallerController::Add(panel);
  create.submitButton_ = Clickable("Submit", panel.Button("Primary", TextKey::social_onboarding_first_access_button));
  panel.Here.SetActive(false);
  return create;
}

void CreateProfileController::Show(IGenericSceneManager& screen, Action onCreated) {
  auto layout = screen.GetService<Config::ConfigService>().Config().Social.LayoutType;
  // With any other layout the texts from Add stay as they are.
  if (layout == Wire::SocialLayoutType::ProfileOnly) SpeakOfProfileOnly();

  // The handler keeps a reference to the screen, which must therefore outlive the form, but its
  // own copy of the callback.
  submitButton_->SetClick([this, &screen, onCreated] {
    auto& profiles = screen.GetService<ProfileService>();
    // The name is read at the moment of the click and copied, so later typing can't change a
    // request that is under way.
    auto create = [&profiles, name = caller_->PlayerName->Text()] { return profiles.CreateProfile(name, Guid()); };
    caller_->ProfileServiceCall(screen.GetApplication(), create, onCreated);
  });
  // Submitting from the field presses the button, so both ways use the same handler.
  caller_->PlayerName->OnSubmitted.Subscribe(*this, [this] { submitButton_->ForceClick(); });
  Owner().SetActive(true);
  // The field is selected when the form is already active, so the player can type at once.
  caller_->PlayerName->Select();
}

void CreateProfileController::SpeakOfProfileOnly() {
  title_->SetText(Words(TextKey::ab_test_profile_title));
  message_->SetText(Words(TextKey::ab_test_profile_description));
  caller_->NameInstructionsText->SetText(Words(TextKey::ab_test_profile_name));
}

}
