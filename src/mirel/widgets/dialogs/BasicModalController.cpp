/*
 * Fills one dialog from a Content value, and gives its buttons their actions and keys. Ask first
 * replaces both click actions with ones that close the dialog and pass the callback on as its
 * result. It then goes through Init, which hides what is empty.
 */
#include "mirel/widgets/dialogs/BasicModalController.h"

#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"

namespace Mirel::Dialogs {

void BasicModalController::Init(Content content) {
  // Hides the row around the icon as well, so that its height leaves no gap.
  Parts.Icon->Owner().Parent()->SetActive(!content.Icon.empty());
  if (!content.Icon.empty()) Parts.Icon->Set(content.Icon, content.Color);
  SetTextOrHide(*Parts.Title, content.Title);
  SetTextOrHide(*Parts.Message, content.Message);
  SetTextOrHide(*Parts.Warning, content.Warning);

  Bind(*Parts.OkButton, content.Ok);
  Bind(*Parts.CancelButton, content.Cancel);
  // A destructive OK button gets no Enter key, so Enter can't confirm it by accident.
  if (content.Destructive)
    Parts.OkButton->InnerButton().ChangeTo("Danger");
  else
    Parts.OkButton->Owner().Add<ButtonKey>(Key::Enter);

  onDismiss_ = std::move(content.OnDismiss);
  // Escape presses Cancel if that has a label, otherwise OK. With OnDismiss set, neither button
  // takes Escape here, which leaves it to CloseModal.
  auto& wayOut = content.Cancel.Label.empty() ? Parts.OkButton : Parts.CancelButton;
  if (!onDismiss_) wayOut->Owner().Add<ButtonKey>(Key::Escape);
}

void BasicModalController::Ask(Content content, Action onOk, Action onCancel) {
  content.Ok.OnClick = [this, onOk] { CloseThen(onOk); };
  content.Cancel.OnClick = [this, onCancel] { CloseThen(onCancel); };
  Init(std::move(content));
}

void BasicModalController::Bind(ButtonController& button, const Choice& choice) {
  button.SetActive(!choice.Label.empty());
  button.SetLabel(choice.Label);
  button.SetClick(choice.OnClick ? choice.OnClick : [this] { Close(); });
}

void BasicModalController::CloseModal(bool backPressed) {
  if (onDismiss_) onDismiss_(backPressed);
}

}
