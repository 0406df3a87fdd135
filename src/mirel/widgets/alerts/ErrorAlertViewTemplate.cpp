/*
 * Builds the card and stores its pieces in ErrorAlertView::Parts, which Setup relies on. The texts
 * start empty and the icon is a stand-by until Setup replaces them.
 */
#include "mirel/widgets/alerts/ErrorAlertView.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/design/DsButton.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Alerts {

const Template<ErrorAlertView> ErrorAlertViewTemplate = [](Builder& ui) -> ErrorAlertView& {
  auto all = ui.Filling("ErrorAlert");
  auto& view = all.Add<ErrorAlertView>();
  auto& parts = view.Parts;
  // There are two groups because they move differently: this one fades everything, the scrim
  // included, while Foreground scales the panel alone and blocks its buttons during the motion.
  parts.All = all.Add<CanvasGroup>();

  Dialogs::AddScrim(all);
  auto panel = Dialogs::DialogPanel(all);
  parts.Foreground = panel.Add<CanvasGroup>();
  parts.Icon = Dialogs::DialogIcon::Add(panel, "error", "flame");
  parts.Title = panel.Text("heading", "");
  parts.Description = panel.Text("body", "");

  auto buttons = panel.Column({.Spacing = 17, .Padding = {.Top = 20, .Bottom = 10}});
  // SetupPrimaryButton replaces this label with the content's own text, so "retry" isn't what each
  // alert shows.
  parts.PrimaryButton = buttons.Button("Primary", TextKey::network_error_button_retry);
  parts.PrimaryButton->Owner().Add<ButtonKey>(Key::Enter);
  parts.ContactUs = buttons.Button("Ghost", TextKey::network_error_button_contact_us);
  parts.ErrorCode = panel.Text("small", "");
  parts.PlayerID = panel.Text("tiny", "");

  auto corner = panel.Pinned("Corner", Anchors::At(1, 1), {49, 49}, {-18, -18});
  parts.Close = corner.Round("close");
  // Setup turns this button off unless the content can be closed.
  parts.Close->Owner().Add<ButtonKey>(Key::Escape);
  parts.Close->Owner().Name = "CloseAlert";
  return view;
};

}
