/*
 * Builds the two rating dialogs from the shared parts: icon, heading, message, a row of buttons
 * and a close button, with a text area in the feedback dialog. Each template creates its
 * controller on the panel and stores in it the controls that Init and DidShow use later, so no
 * reference may be left unset.
 */
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/review/RateUs.h"
#include "pelto/text/TextKeys.h"
#include "platform/ui/TextField.h"

namespace Mirel::Dialogs {

const Template<RateUsModalController> RateUsModalTemplate = [](Builder& ui) -> RateUsModalController& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<RateUsModalController>();
  DialogIcon::Add(panel, "star-gold", "coin");
  panel.Text("heading", TextKey::modal_rateus_new_title);
  DialogMessage(panel, TextKey::modal_rateus_new_text);

  auto buttons = DialogButtons(panel);
  // Both buttons grow to share the width of the row. Of the two, only the accepting one is given a
  // key.
  dialog.CancelButton =
      Clickable("Cancel", buttons.Button("Ghost", {.Text = TextKey::modal_rateus_new_deny, .Grow = 1}));
  dialog.OkButton =
      Clickable("Ok", buttons.Button("Primary", {.Text = TextKey::modal_rateus_new_accept, .Grow = 1}), {Key::Enter});
  dialog.CloseButton = AddCloseButton(panel);
  return dialog;
};

const Template<RateUsFeedbackModalController> RateUsFeedbackModalTemplate =
    [](Builder& ui) -> RateUsFeedbackModalController& {
  auto panel = DialogPanel(ui);
  auto& dialog = panel.Add<RateUsFeedbackModalController>();
  DialogIcon::Add(panel, "chat", "brand");
  panel.Text("heading", TextKey::feedback_title);
  DialogMessage(panel, TextKey::feedback_body);
  dialog.FeedbackInput = AddTextArea(panel, "FeedbackText");
  // Send passes the text on as it stands, so its length is limited here, in the field.
  dialog.FeedbackInput->CharacterLimit = 300;

  auto buttons = DialogButtons(panel);
  dialog.OkButton =
      Clickable("Ok", buttons.Button("Primary", {.Text = TextKey::feedback_button, .Grow = 1}), {Key::Enter});
  dialog.CloseButton = AddCloseButton(panel);
  return dialog;
};

}
