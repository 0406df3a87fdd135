/*
 * Shows an explanation with a single button before the system's own tracking question. TryToOpen
 * needs the services from Init and opens the modal only if AttService allows it. Open then waits
 * on a completion that Close, started by the button, fulfils.
 */
#include "mirel/screens/consent/AllowToTrackModal.h"

#include "mirel/services/consent/AttService.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "pelto/design/DsButton.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ButtonKey.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"
#include "platform/scene/Canvas.h"

namespace Mirel::Consent {

AllowToTrackModalController& AllowToTrackModalController::Init(const IServiceProvider& services) {
  services_ = &services;
  return *this;
}

Task<> AllowToTrackModalController::TryToOpen() {
  // When the modal can't be shown, the caller gets a finished task and goes on at once.
  return services_->GetService<AttService>().CanShowAttModal() ? Open() : Ready();
}

Task<> AllowToTrackModalController::Open() {
  Parts.Title->SetText(Words(TextKey::modal_idfa_new_title));
  Parts.ModalText->SetText(Words(TextKey::modal_idfa_new_text));
  Parts.ButtonLabel->SetText(Words(TextKey::idfa_modal_allow_button));

  Completion<> read;
  // Both copies stand for the same completion, so Close can end the wait through read_. A new one
  // is made for each opening, because the previous one is already complete.
  read_ = read;
  Parts.Canvas->SetActive(true);
  Parts.Panel->Place.SetScale(0);
  co_await Animate(Parts.Panel).Scale(1, 0.3f).With(Ease::OutBack);
  // If the button was pressed during the animation, the completion may already be fulfilled, and
  // the wait ends at once.
  co_await read.Wait();
}

Task<> AllowToTrackModalController::Close() {
  co_await Animate(Parts.Panel).Scale(0, 0.3f);
  Parts.Canvas->SetActive(false);
  // Comes last, so that whoever awaits Open goes on only when the panel has shrunk and the canvas
  // is hidden.
  read_.Complete();
}

const Template<AllowToTrackModalController> AllowToTrackModalTemplate =
    [](Builder& ui) -> AllowToTrackModalController& {
  constexpr int AboveAllScreens = 1500;
  auto modal = ui.Child("AllowToTrackModal");
  auto& controller = modal.Add<AllowToTrackModalController>();
  auto& parts = controller.Parts;

  auto canvas = modal.Child("Canvas");
  canvas.Add<Canvas>(AboveAllScreens);
  canvas.Here.SetActive(false);
  parts.Canvas = canvas.Here;

  Dialogs::AddScrim(canvas);
  auto panel = Dialogs::DialogPanel(canvas);
  parts.Panel = panel.Here;
  Dialogs::DialogIcon::Add(panel, "shield", "brand");
  parts.Title = panel.Text("heading", "");
  parts.ModalText = panel.Text("body", "");
  panel.Child("Gap", {.Height = 9});
  auto& button = panel.Button("Primary", TextKey::idfa_modal_allow_button);
  // Escape does the same as the button, since there is nothing to refuse here.
  for (auto key : {Key::Enter, Key::Escape}) button.Owner().Add<ButtonKey>(key);
  button.OnClick.Subscribe([&controller] { controller.Close().Detach(); });
  parts.ButtonLabel = button.Owner().FindBelow<TextController>();
  return controller;
};

}
