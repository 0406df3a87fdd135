/*
 * Runs a dialog with one text field, from typing to the thanks. A template calls BuildForm and
 * adds FeedbackInput to the column it returns; BindButtons then connects the buttons. The send
 * button passes the text to Send, which ends in ShowFailure, with the form still open, or in
 * ShowValidFeedback, which swaps the form for the thanks.
 */
#include "mirel/widgets/dialogs/FormModal.h"

#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/TextField.h"

namespace Mirel::Dialogs {

Builder FormModal::BuildForm(Builder& panel, const Content& content) {
  icon_ = DialogIcon::Add(panel, content.Icon, content.Color);
  panel.Text("heading", content.Title);

  auto form = panel.Column({.Spacing = 14});
  form_ = form.Here;
  DialogMessage(form, content.Message);
  // Belongs to the panel and not to the form, so it can be shown while the form is hidden.
  thanks_ = panel.Text("body", content.Thanks).Owner();
  thanks_->SetActive(false);

  sendButton_ =
      Clickable("Ok", DialogButtons(panel).Button("Primary", {.Text = content.SendLabel, .Grow = 1}), {Key::Enter});
  closeButton_ = AddCloseButton(panel);
  toast_ = AddToastBelow(panel);
  return form;
}

void FormModal::BindButtons(Action onClose) {
  onClose_ = std::move(onClose);
  closeButton_->SetClick([this] { CloseThen(onClose_); });
  sendButton_->SetClick([this] {
    // Presses during a running Send are ignored, so a text isn't sent twice at once. The task
    // starts as Ready, which lets the first press through.
    if (sending_.Done()) sending_ = Send(FeedbackInput->Text());
  });
}

void FormModal::DidShow() { FeedbackInput->Select(); }

void FormModal::ShowFailure(TextKey reason) {
  toast_->ShowFeedback(reason, /*seconds=*/2, FeedbackViewColor::Red);
  FeedbackInput->Select();
}

void FormModal::ShowValidFeedback() {
  toast_->ForceHide();
  icon_->Set("check", "ok");
  form_->SetActive(false);
  thanks_->SetActive(true);
  sendButton_->SetLabel(TextKey::ok_label);
  // From now on this button closes the dialog, and so does its Enter key.
  sendButton_->SetClick([this] { CloseThen(onClose_); }, /*force=*/true);
}

}
