/*
 * Fills and animates the card that the error alerts share. Setup stores the content, chooses icon,
 * texts and buttons from it, and then starts the opening animation. The click handlers read the
 * stored content when a button is pressed, so it has to stay in place as long as the card does.
 * Show and Hide both go through Move, which keeps a single animation running.
 */
#include "mirel/widgets/alerts/ErrorAlertView.h"

#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/design/DsButton.h"
#include "platform/log/Log.h"
#include "platform/motion/Animate.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Alerts {

namespace {

struct Picture {
  const char *Icon, *Color;
};

// Server has no case of its own and takes the default picture.
Picture PictureOf(ErrorModalType type) {
  switch (type) {
    case ErrorModalType::ClientInternet: return {"offline", "xp"};
    case ErrorModalType::Fatal: return {"warning", "bad"};
    case ErrorModalType::UnderMaintenance: return {"maintenance", "coin"};
    case ErrorModalType::ForceUpdate: return {"update", "brand"};
    case ErrorModalType::Storage: return {"data", "bad"};
    default: return {"error", "flame"};
  }
}

}

void ErrorAlertView::Setup(Content content) {
  content_ = std::move(content);
  FindAbove<Canvas>()->SetOrder(content_.Priority, SortingLayer::TutorialOverlay);

  auto [icon, color] = PictureOf(content_.Type);
  Parts.Icon->Set(icon, color);
  SetTextOrHide(*Parts.Title, content_.Title);
  SetTextOrHide(*Parts.Description, content_.Description);
  SetTextOrHide(*Parts.ErrorCode, content_.ErrorCode);
  SetTextOrHide(*Parts.PlayerID, content_.PlayerID);

  // Support can't mend the player's connection or disk, so these two types offer no contact
  // button.
  bool onlyPlayerCanHelp = content_.Type == ErrorModalType::ClientInternet || content_.Type == ErrorModalType::Storage;
  Parts.ContactUs->Owner().SetActive(!onlyPlayerCanHelp);
  Parts.ContactUs->OnClick.Subscribe(*this, [this] {
    if (content_.ContactUs) content_.ContactUs();
  });
  Parts.Close->Owner().SetActive(content_.CanBeClosed);
  Parts.Close->OnClick.Subscribe(*this, [this] {
    if (content_.CloseAction) content_.CloseAction();
    // CloseAction may already have removed this view, and then Hide must not touch it.
    if (!Gone()) Hide();
  });
  SetupPrimaryButton();
  Show();
}

void ErrorAlertView::SetupPrimaryButton() {
  auto& button = Parts.PrimaryButton->Owner();
  bool hasText = !content_.PrimaryButtonText.empty();
  // Content with neither text nor action means that no main button is wanted, as in
  // FatalErrorAlert. With only one of the two, the next check logs an error and connects no
  // handler.
  if (!hasText && !content_.PrimaryAction) return button.SetActive(false);
  if (!hasText || !(content_.PrimaryAction || content_.PrimaryTask))
    return Log::Error("DefaultErrorAlertView: Action ou texto de botão não definido.");

  button.FindBelow<TextController>()->SetText(content_.PrimaryButtonText);
  Parts.PrimaryButton->OnClick.Subscribe(*this, [this] {
    if (content_.PrimaryAction)
      content_.PrimaryAction();
    else
      OnRetryClicked().Detach();
  });
}

Task<> ErrorAlertView::OnRetryClicked() {
  if (content_.CloseTask) co_await content_.CloseTask();
  // PrimaryTask is set here: SetupPrimaryButton connects the button only if there is an action or
  // a task, and this runs only if there is no action.
  co_await content_.PrimaryTask();
}

void ErrorAlertView::Show() {
  // Alpha and scale start from 0, so the card grows from nothing each time it is shown.
  Parts.All->SetAlpha(0);
  Parts.Foreground->Place().SetScale(0);
  Move(1, Ease::OutBack).OnComplete([this] { Parts.Foreground->BlocksPointer = true; });
}

void ErrorAlertView::Hide() {
  // The whole alert, with the area around the card, lets presses through again only when it has
  // faded out.
  Move(0, Ease::OutQuad).OnComplete([this] { Parts.All->BlocksPointer = false; });
}

// The buttons don't work while the card moves, so that no press for something else can answer the alert.
Motion ErrorAlertView::Move(float to, Ease ease) {
  // Without this, a Hide during Show would leave two sequences pulling alpha and scale towards 0
  // and 1 at once.
  motion_.Kill();
  Parts.Foreground->BlocksPointer = false;
  motion_ = Sequence(*this)
                .Append(Animate(*Parts.All).Alpha(to, 0.2f))
                .Join(Animate(*Parts.Foreground).Scale(to, 0.2f).With(ease));
  // Show and Hide each add their own OnComplete to the result.
  return motion_;
}

}
