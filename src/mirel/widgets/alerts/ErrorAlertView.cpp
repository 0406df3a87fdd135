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

Picture PictureOf(ErrorModalType type) {
  switch (type) {
    case ErrorModalType::ClientInternet: return {"offline", "xp"};
    case ErrorModalType::Fatal: return {"warning", "bad"};
    case ErrorModalType::UnderMaintenance: return {"maintenance", "coin"};
    case ErrorModalType::ForceUpdate: return {"update", "brand"};
    default: return {"error", "flame"};
  }
}

}

void ErrorAlertView::Setup(Content content) {
  Says = std::move(content);
  FindAbove<Canvas>()->SetOrder(Says.Priority, SortingLayer::TutorialOverlay);

  auto [icon, color] = PictureOf(Says.Type);
  Parts.Icon->Set(icon, color);
  SetTextOrHide(*Parts.Title, Says.Title);
  SetTextOrHide(*Parts.Description, Says.Description);
  SetTextOrHide(*Parts.ErrorCode, Says.ErrorCode);
  SetTextOrHide(*Parts.PlayerID, Says.PlayerID);

  Parts.ContactUs->Owner().SetActive(Says.Type != ErrorModalType::ClientInternet);
  Parts.ContactUs->OnClick.Subscribe(*this, [this] {
    if (Says.ContactUs) Says.ContactUs();
  });
  Parts.Close->Owner().SetActive(Says.CanBeClosed);
  Parts.Close->OnClick.Subscribe(*this, [this] {
    if (Says.CloseAction) Says.CloseAction();
    if (!Gone()) Hide();
  });
  SetupPrimaryButton();
  Show();
}

void ErrorAlertView::SetupPrimaryButton() {
  auto& button = Parts.PrimaryButton->Owner();
  bool hasText = !Says.PrimaryButtonText.empty();
  if (!hasText && !Says.PrimaryAction) return button.SetActive(false);
  if (!hasText || !(Says.PrimaryAction || Says.PrimaryTask))
    return Log::Error("DefaultErrorAlertView: Action ou texto de botão não definido.");

  button.FindBelow<TextController>()->SetText(Says.PrimaryButtonText);
  Parts.PrimaryButton->OnClick.Subscribe(*this, [this] {
    if (Says.PrimaryAction)
      Says.PrimaryAction();
    else
      OnRetryClicked().Detach();
  });
}

Task<> ErrorAlertView::OnRetryClicked() {
  if (Says.CloseTask) co_await Says.CloseTask();
  co_await Says.PrimaryTask();
}

void ErrorAlertView::Show() {
  Parts.All->SetAlpha(0);
  Parts.Foreground->Place().SetScale(0);
  Move(1, Ease::OutBack).OnComplete([this] { Parts.Foreground->BlocksPointer = true; });
}

void ErrorAlertView::Hide() {
  Move(0, Ease::OutQuad).OnComplete([this] { Parts.All->BlocksPointer = false; });
}

// A tap that was meant for something else must not answer it, so it can be used only while it stands still.
Motion ErrorAlertView::Move(float to, Ease ease) {
  Moving.Kill();
  Parts.Foreground->BlocksPointer = false;
  return Moving = Sequence(*this)
                      .Append(Animate(*Parts.All).Alpha(to, 0.2f))
                      .Join(Animate(*Parts.Foreground).Scale(to, 0.2f).With(ease));
}

}
