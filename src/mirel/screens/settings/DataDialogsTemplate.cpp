/*
 * Builds the nodes of ManageDataModal and EraseDataModal and fills their Parts. Each template
 * makes the panel, adds the controller to it, and then adds the contents. Both share the pair of
 * buttons for cancelling and erasing. Handlers aren't set here but in Init.
 */
#include "mirel/screens/settings/DataDialogs.h"
#include "mirel/widgets/controls/TextHyperlinkController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/pages/Pages.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Settings {

using namespace Dialogs;

namespace {

// parts is auto because each modal has its own unnamed Parts type; it needs a CancelButton and a
// ProceedButton.
void CancelOrErase(Builder& panel, std::string_view eraseLook, auto& parts) {
  auto buttons = DialogButtons(panel);
  // Cancel grows by 2 and Proceed by 3, so 500 units to share become 200 and 300. Escape works as
  // Cancel.
  parts.CancelButton =
      Clickable("Cancel", buttons.Button("Ghost", {.Text = TextKey::cancel_label, .Grow = 2}), {Key::Escape});
  parts.ProceedButton =
      Clickable("Proceed", buttons.Button(eraseLook, {.Text = TextKey::erase_data_button_proceed, .Grow = 3}));
}

}

const Template<ManageDataModal> ManageDataModalTemplate = [](Builder& ui) -> ManageDataModal& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<ManageDataModal>();
  auto& parts = dialog.Parts;
  DialogIcon::Add(panel, "data", "brand");
  panel.Text("heading", TextKey::erase_data_new_title_1);
  // The text stays empty until FetchText has it. The window keeps its height of 530, and longer
  // text scrolls.
  parts.Text = panel.Scrolling({.Height = 530}).Text("body", "", {.Align = HorizontalAlignment::Left});
  parts.Links = parts.Text->Owner().Add<TextHyperlinkController>();
  parts.PrivacyOptionsButton =
      Clickable("PrivacyOptions", panel.Button("Secondary", TextKey::manage_data_privacy_options_button));
  CancelOrErase(panel, "Ghost", parts);
  parts.CloseButton = AddCloseButton(panel);
  return dialog;
};

const Template<EraseDataModal> EraseDataModalTemplate = [](Builder& ui) -> EraseDataModal& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<EraseDataModal>();
  auto& parts = dialog.Parts;
  DialogIcon::Add(panel, "trash", "bad");
  panel.Text("heading", TextKey::erase_data_title);
  DialogMessage(panel, TextKey::erase_data_warning_message);
  panel.Text("strong", TextKey::erase_data_final_warning_warning, {.Color = "bad"});

  auto links = panel.Row({.Spacing = 12, .Padding = {.Top = 10}});
  parts.PrivacyPolicyButton = Pages::AddLink(links, "Privacy", TextKey::settings_button_privacy);
  parts.TermsOfUseButton = Pages::AddLink(links, "Terms", TextKey::settings_button_tos);
  CancelOrErase(panel, "Danger", parts);
  return dialog;
};

}
