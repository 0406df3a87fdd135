/*
 * Runs a dialog as an overlay, from loading to fading out. DidLoad builds it and sets it up, and
 * DidAppear opens it. CloseScene stores the answer and waits for a chance to pop the overlay,
 * after which WillDisappear hands the canvas to the closing animation. Two flags guard this path:
 * sceneClosed_ lets only the first answer count, and leaving_ ends the attempts to pop.
 */
#include "mirel/widgets/dialogs/LegacyModalScene.h"

#include "mirel/services/analytics/MirelFirebaseService.h"
#include "mirel/widgets/alerts/AlertManagerUtil.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "mirel/widgets/dialogs/OverlayVfx.h"
#include "pelto/ui/EarlyPresses.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/Visual.h"

namespace Mirel::Dialogs {

Task<> LegacyModalScene::DidLoad() {
  overlayVfx_ = Owner().Add<OverlayVfx>();
  overlayVfx_->Init(CanvasBackgroundImage);
  overlayVfx_->OnIgnored = [this] { Dismiss(false); };

  auto& data = SceneData();
  modal_ = data.Build(Owner());
  modal_->Owner().Name = data.Name;
  // Must be set before SetUp, which may already ask the scene for a service, as GiveUp does.
  modal_->Scene = *this;
  modal_->Init();
  data.SetUp(*modal_);
  Analytics::MirelFirebaseService::SetCurrentSceneKey(fmt::format("LegacyModalScene/{}", data.Name));
  return Ready();
}

Task<> LegacyModalScene::DidAppear() {
  modal_->Show();
  modal_->DidShow();
  overlayVfx_->Enter();
  CatchEarlyPresses(RootCanvas->Owner());
  return Ready();
}

Task<> LegacyModalScene::WillDisappear() {
  // Set here too, because the overlay may be removed without CloseScene; a late press then can't
  // dismiss it again.
  sceneClosed_ = true;
  leaving_ = true;
  FadeOut().Detach();
  return Ready();
}

// The canvas stays for the animation, while the screen below already goes on.
Task<> LegacyModalScene::FadeOut() {
  Ref canvas = RootCanvas->Owner();
  // Under the persistent scene the canvas can outlast its own scene.
  canvas->MoveTo(Engine::Current().Scenes.Persistent());
  LetPressesThrough(*canvas);
  overlayVfx_->Exit();
  co_await modal_->Hide();
  // After the wait only the local reference is used, and it is checked, since the canvas may be
  // gone by then.
  if (canvas) canvas->Destroy();
}

Task<> LegacyModalScene::OnOverlayExit() {
  auto answer = TryGetOverlaySceneDataResult<LegacyModalSceneDataResult>();
  // Closes before the callback runs, so the forwarded result is already fixed if the callback
  // calls CloseScene too.
  if (answer && answer->ShouldPopScene) CloseScene(LegacyModalSceneDataResult(modal_->ShouldForwardClose));
  modal_->OnOverlayExit(TryGetOverlaySceneDataResult<ISceneDataResult>());
  return Ready();
}

void LegacyModalScene::OnBackClick() {
  if (NativeBackIsEnabled) Dismiss(true);
}

void LegacyModalScene::Dismiss(bool backPressed) {
  if (!sceneClosed_) modal_->CloseModal(backPressed);
}

void LegacyModalScene::CloseScene(Shared<LegacyModalSceneDataResult> result) {
  if (std::exchange(sceneClosed_, true)) return;
  SceneResult = std::move(result);
  PopWhenOnTop().Detach();
}

// Tries again in each frame, because only the topmost overlay can be closed, and only between other changes.
Task<> LegacyModalScene::PopWhenOnTop() {
  // Popping leads to WillDisappear, which sets leaving_ and so ends the loop. If the pop had no
  // effect, the next frame tries again.
  while (!leaving_ && !Gone()) {
    if (ActiveScene()) co_await GetManager<SceneManager>().PopOverlayAsync(SceneResult);
    if (!leaving_) co_await NextFrame();
  }
}

void LegacyModalScene::ShowCancelableError(const ServiceResponse<>& response, Action onRetry) {
  // The alert may outlast this dialog, so its cancel action checks the reference first.
  Alerts::ShowCancelableError(*Application, response, std::move(onRetry), [scene = Ref(*this)] {
    if (scene) scene->CloseScene();
  });
}

}
