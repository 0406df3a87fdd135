/*
 * Builds the page dialog: a bar with the back and close buttons, and below it a WebView that takes
 * the rest of the panel.
 */
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/pages/WebViewController.h"
#include "mirel/widgets/pages/WebViewModalController.h"

namespace Mirel::Pages {

const Template<WebViewModalController> WebViewModalTemplate = [](Builder& ui) -> WebViewModalController& {
  auto panel = Dialogs::TallDialogPanel(ui);
  auto& dialog = panel.Add<WebViewModalController>();
  auto bar = panel.Row({.Height = 49, .Stretch = false});
  dialog.BackButton = Clickable("Back", bar.Round("back"), {Key::Back});
  // There is nothing to go back to until Load has added a second page.
  dialog.BackButton->SetActive(false);
  bar.Gap();
  dialog.CloseButton = Clickable("Close", bar.Round("close"), {Key::Escape});
  dialog.WebView = WebViewController::Add(panel);
  return dialog;
};

}
