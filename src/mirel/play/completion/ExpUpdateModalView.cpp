/*
 * Runs the entrance and exit of a reward panel as coroutines. Init stores the callbacks and starts
 * Come, and PlayOutro starts Leave, which collects the reward and closes the panel. With
 * skipTouch_, Come calls PlayOutro itself after a time to read.
 */
#include "mirel/play/completion/ExpUpdateModalView.h"

#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/ModalVfx.h"
#include "mirel/widgets/dialogs/OverlayVfx.h"
#include "mirel/widgets/rewards/CollectibleOverlayView.h"
#include "pelto/design/DsImageSolid.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Play {

ExpUpdateModalView& ExpUpdateModalView::Add(Builder& cover) {
  auto& view = cover.Add<ExpUpdateModalView>();
  view.cover_ = cover.Add<CanvasGroup>();
  view.scrimVfx_ = cover.Add<Dialogs::OverlayVfx>();
  view.scrimVfx_->Init(cover.Filling("Scrim").Add<DsImageSolid>("scrim"));

  auto panel = Dialogs::DialogPanel(cover);
  view.panelVfx_ = panel.Add<Dialogs::ModalVfx>();
  view.panelVfx_->Init();
  view.Reward = Dialogs::CollectibleOverlayView::Add(panel);
  return view;
}

void ExpUpdateModalView::Init(Action onStart, Action onComplete, bool skipTouch) {
  onStart_ = std::move(onStart);
  onComplete_ = std::move(onComplete);
  skipTouch_ = skipTouch;
  Run(Come());
}

Task<> ExpUpdateModalView::Come() {
  constexpr float SecondsToRead = 2;
  // Needed at each entrance, because Leave switches it off.
  cover_->BlocksPointer = true;
  scrimVfx_->Enter();
  panelVfx_->Init();
  Reward->PlayIntro();
  co_await panelVfx_->Open();
  // Otherwise the panel stays until its user calls PlayOutro.
  if (!skipTouch_) co_return;

  co_await Seconds(SecondsToRead);
  PlayOutro(/*rewardedWatched=*/false);
}

Task<> ExpUpdateModalView::Leave(bool rewardedWatched) {
  constexpr float SecondsToSeeItDoubled = 1;
  if (skipTouch_) co_return onComplete_();

  if (rewardedWatched) co_await Seconds(SecondsToSeeItDoubled);
  co_await Reward->Collect({});
  cover_->BlocksPointer = false;  // the screen below already listens
  Reward->LetFly(onStart_);
  scrimVfx_->Exit();
  co_await panelVfx_->Close();
  // This must come last: ExpOverlayController hides the whole cover here, and the panel with it.
  onComplete_();
}

}
