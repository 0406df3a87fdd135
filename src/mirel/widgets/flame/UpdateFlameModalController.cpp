/*
 * Opens and closes the dialog about a changed flame. The owner calls Init once, sets the data and
 * then opens; closing runs as a detached task that ends with the caller's callback. The flag
 * isOpen_ links the two, since it turns false as soon as closing begins.
 */
#include "mirel/widgets/flame/UpdateFlameModalController.h"

#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/ModalVfx.h"
#include "mirel/widgets/dialogs/OverlayVfx.h"
#include "mirel/widgets/flame/FlameStatusView.h"
#include "mirel/widgets/flame/FlameUpdateTexts.h"
#include "mirel/widgets/flame/ShareFlame.h"

namespace Mirel::Flame {

void UpdateFlameModalController::Init(IGenericSceneManager& screen) {
  Parts.ContinueButton->SetClick([this] { CloseUpdateFlameModal(); });
  Parts.CloseButton->SetClick([this] { CloseUpdateFlameModal(); });
  Parts.ShareButton->SetClick(
      [this, &screen] { ShareFlame(&screen, flame_->Streak, Analytics::ShareOrigin::FlameUpdate).Detach(); });
}

void UpdateFlameModalController::OpenUpdateFlameModal(Action onClosed) {
  const auto& flame = flame_.value();
  onClosed_ = std::move(onClosed);
  isOpen_ = true;
  Owner().SetActive(true);

  auto texts = TextsFor(flame);
  Parts.Title->SetTextKey(texts.Title);
  Parts.Subtitle->SetText(Filled(texts.Subtitle, flame.Streak));
  Parts.View->ShowChange(flame);

  Parts.Scrim->Enter();
  Parts.Panel->Init(/*doFade=*/true);
  Parts.Panel->Open().Detach();
}

void UpdateFlameModalController::CloseUpdateFlameModal() {
  // The exchange lets one close through, so a second click during the animation starts nothing.
  if (std::exchange(isOpen_, false)) Close().Detach();
}

Task<> UpdateFlameModalController::Close() {
  Parts.Scrim->Exit();
  co_await Parts.Panel->Close();
  // While the panel was closing, the dialog may have been destroyed or opened again; then it must
  // not be switched off.
  if (Gone() || isOpen_) co_return;

  Owner().SetActive(false);
  // The callback is taken out before it runs, so it may open the dialog again with a new one.
  if (auto onClosed = std::exchange(onClosed_, nullptr)) onClosed();
}

}
