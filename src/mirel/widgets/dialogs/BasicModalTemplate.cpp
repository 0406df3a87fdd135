/*
 * Builds the card of the basic dialog from top to bottom, with Cancel before OK in the last row.
 * The icon and the empty texts are placeholders until Init fills them. Init dereferences every
 * entry of Parts, so a new template for this controller must set them all.
 */
#include "mirel/widgets/dialogs/BasicModalController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Dialogs {

const Template<BasicModalController> BasicModalTemplate = [](Builder& ui) -> BasicModalController& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<BasicModalController>();
  auto& parts = dialog.Parts;
  parts.Icon = DialogIcon::Add(panel, "info", "brand");
  parts.Title = panel.Text("heading", "");
  parts.Message = DialogMessage(panel, "");
  parts.Warning = panel.Text("strong", "", {.Color = "bad"});

  auto buttons = DialogButtons(panel);
  parts.CancelButton = Clickable("Cancel", buttons.Button("Ghost", {.Text = TextKey::cancel_label, .Grow = 1}));
  parts.OkButton = Clickable("Ok", buttons.Button("Primary", {.Text = TextKey::ok_label, .Grow = 1}));
  return dialog;
};

}
