/*
 * Builds the tree shared by the language and country dialogs and stores its heading, list and two
 * buttons in `Parts`. The heading and the list start empty, so whoever opens the dialog has to
 * supply the texts through `Init` and the rows through `Populate`.
 */
#include "mirel/screens/settings/ItemSelectionModalController.h"
#include "mirel/widgets/controls/SelectableScrollerController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Settings {

const Template<ItemSelectionModalController> ItemSelectionModalTemplate =
    [](Builder& ui) -> ItemSelectionModalController& {
  auto panel = Dialogs::DialogPanel(ui);
  auto& dialog = panel.Add<ItemSelectionModalController>();
  auto& parts = dialog.Parts;
  parts.Title = panel.Column({.Padding = {.Bottom = 8}}).Text("heading", "");
  parts.List = SelectableScrollerController::Add(panel, {.Height = 572});  // shows all languages at once
  auto buttons = Dialogs::DialogButtons(panel);
  parts.SelectButton =
      Clickable("Select", buttons.Button("Primary", {.Text = TextKey::ok_label, .Grow = 1}), {Key::Enter});
  parts.CloseButton = Dialogs::AddCloseButton(panel);
  return dialog;
};

}
