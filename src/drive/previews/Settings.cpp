/*
 * Registers previews of the settings screens, each a name paired with a function that adds one
 * scene or dialog to the Builder it gets. The functions add a template, then write fixed sample
 * texts and states into the parts that come back. Simple dialogs need no function of their own:
 * Prompt makes one from a function that supplies the dialog's content.
 */
#include "drive/previews/Previews.h"
#include "mirel/screens/settings/DataDialogs.h"
#include "mirel/screens/settings/ItemSelectionModalController.h"
#include "mirel/screens/settings/LocaleDialogs.h"
#include "mirel/screens/settings/SettingsSaveProgressController.h"
#include "mirel/screens/settings/SettingsScene.h"
#include "mirel/widgets/controls/SlidingToggle.h"
#include "mirel/widgets/missions/GroupCardController.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Drive {

namespace {

using namespace Mirel::Settings;

void AddSettings(Builder& page) {
  auto& parts = page.Add(SettingsSceneTemplate).Parts;
  // The entrance effect is started and let go, so the filling below doesn't wait for it.
  parts.Vfx->Enter().Detach();
  using enum Account::SocialLoginType;
  parts.SaveProgress->Show({.Supported = {GoogleSignIn}});
  parts.Audio.Toggle->Set(true);
  parts.Language.Value->SetText("English");
  parts.Country.Value->SetText("Canada");
  parts.VersionText->SetText("v1.0.0 (1)");
  parts.PlayerIdText->SetText("8f14e45f-ceea-467f-9a3b-2b1c0d9e7a55");
}

void AddGroupCards(Builder& page) {
  auto list = page.Filling("Cards");
  list.Add<Column>(Column::Options{.Spacing = 20, .Padding = Margins::All(22), .ExpandWidth = true});
  list.Add(Missions::GroupCardTemplate);
  // The first card stays as the template builds it and the second is switched to joined, so both
  // looks stand in one column.
  list.Add(Missions::GroupCardTemplate).ShowJoined();
}

void AddCountries(Builder& page) {
  auto& dialog = AddDialog(page, ItemSelectionModalTemplate);
  dialog.Init(TextKey::country_selection_title, TextKey::country_selection_proceed_button);
  // Counted from zero, 3 is Canada, the country that AddSettings shows too. The callback ignores
  // the choice.
  dialog.Populate({"Brazil", "Bulgaria", "Cambodia", "Canada", "Chad", "Chile", "China", "Colombia"}, 3, [](int) {});
}

void AddManageData(Builder& page) {
  AddDialog(page, ManageDataModalTemplate)
      .Parts.Text->SetText(
          "<b>What is kept</b>\nYour progress in each puzzle, your level, coins, streak and badges.\n\n"
          "<b>Taking it away</b>\nYou can erase everything at any time.");
}

// Keeps the function and not its content, so `content()` runs when the preview is built and not
// while `Registered` is being initialized.
auto Prompt(Dialogs::BasicModalController::Content (*content)()) {
  return [content](Builder& page) { AddDialog(page, Dialogs::BasicModalTemplate).Init(content()); };
}

const RegisterPreviews Registered{
    {"settings", AddSettings},
    {"settings-group", AddGroupCards},
    {"countries", AddCountries},
    {"language-prompt", Prompt(LanguageChangePromptContent)},
    {"manage-data", AddManageData},
    {"erase-data", [](Builder& page) { AddDialog(page, EraseDataModalTemplate); }},
    {"erase-prompt", Prompt(EraseDataConfirmationPromptContent)},
    {"erased", Prompt(ErasedDataConfirmationContent)},
};

}

}
