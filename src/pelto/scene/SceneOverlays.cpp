/*
 * Opens, closes and replaces the overlays above the main screen. Each operation takes a turn from
 * the transitions, changes the list of overlays, moves the back button and the active scene, and
 * gives the turn back before the hooks that may wait for further changes. The scene directly
 * behind is told when it is covered and uncovered.
 */
#include <boost/core/demangle.hpp>

#include "pelto/design/DsImageSolid.h"
#include "pelto/scene/SceneManager.h"
#include "pelto/scene/Tolerated.h"
#include "pelto/ui/Builder.h"
#include "pelto/ui/RaycastTarget.h"
#include "platform/frame/Engine.h"
#include "platform/scene/Canvas.h"

namespace Pelto {

Task<SceneManager::Scene> SceneManager::LoadOverlay(Overlay next) {
  auto turn = co_await transitions_->TryStart();
  if (!turn) throw std::logic_error(SceneTransitions::Refusal);

  auto behind = TopScene();
  if (!behind) throw std::logic_error("There is no screen yet.");
  // The scene behind loses the back button while the overlay loads, and gets it back if that
  // fails.
  lifecycle_.Surroundings.BackManager->Unregister(*behind);
  Scene overlay;
  try {
    overlay = co_await OpenOverlay(next);
  } catch (...) {
    lifecycle_.Surroundings.BackManager->RegisterScreen(*behind);
    throw;
  }
  turn.reset();

  co_await lifecycle_.Appear(overlay);
  // An overlay that was closed during its DidAppear has left already, and UnloadOverlay has told
  // the scene behind.
  if (!overlay->leaving_) co_await TellCovered(behind, HookPhase::AfterChange);
  co_return overlay;
}

Task<SceneManager::Scene> SceneManager::OpenOverlay(Overlay next) {
  auto overlay = co_await lifecycle_.Load({.Data = next.Data, .Follower = next.Progress, .Type = SceneType::Overlay});
  try {
    AddInputBlocker(*overlay, next.Dims);
    overlayScenes_.push_back(overlay);
    Engine::Current().Scenes.SetActive(*overlay->root_);
    co_await lifecycle_.Enter(overlay);
  } catch (...) {
    // Erases by value, because the failure may have come before the overlay was added. TopScene is
    // then the scene behind again.
    std::erase(overlayScenes_, overlay);
    overlay->root_->Destroy();
    Engine::Current().Scenes.SetActive(*TopScene()->root_);
    throw;
  }
  co_return overlay;
}

// The canvas catches every press beside the overlay's content.
void SceneManager::AddInputBlocker(BaseScene& overlay, bool dims) {
  // The new overlay isn't in the list yet. With a screen that needs 3 orders and an open overlay
  // that needs 2, it gets order 5.
  int order = mainScene_->SortingOrderRequiredSpace();
  for (auto& scene : overlayScenes_) order += scene->SortingOrderRequiredSpace();
  overlay.RootCanvas->SetOrder(order);

  Builder canvas(overlay.RootCanvas->Owner());
  if (dims) {
    auto backdrop = canvas.Filling("VisibleOverlay").Boxed("scrim");
    backdrop.Here.MoveFirst();
    overlay.CanvasBackgroundImage = backdrop.Here.Find<DsImageSolid>();
  }
  auto blocker = canvas.Filling("OverlayInputBlocker");
  blocker.Add<RaycastTarget>();
  // Moved first after the backdrop was, so the order is blocker, backdrop, content.
  blocker.Here.MoveFirst();
}

void SceneManager::PopOverlay(Result result) {
  ExceptIfNotOnMainThread();
  UnloadOverlay(std::move(result)).Detach();
}

Task<> SceneManager::PopOverlayAsync(Result result) { return UnloadOverlay(std::move(result)); }

Task<> SceneManager::UnloadOverlay(Result result) {
  // Noted before the wait, so two requests for the same overlay don't close the one below it as
  // well.
  auto overlay = TopScene();
  auto turn = co_await transitions_->TryStart();
  if (!turn || overlay != TopScene()) co_return;  // the overlay was closed already
  if (overlayScenes_.empty()) throw std::logic_error("There is no overlay to close.");

  auto behind = overlayScenes_.size() > 1 ? overlayScenes_.end()[-2] : mainScene_;
  // If the overlay is closed before its DidAppear has ended, the scene behind hasn't been told
  // yet. This makes OnOverlayEnter come before OnOverlayExit; otherwise it does nothing.
  co_await TellCovered(behind, HookPhase::DuringChange);
  co_await lifecycle_.WillDisappear(overlay);
  co_await Engine::Current().Scenes.Unload(overlay->root_);
  overlayScenes_.pop_back();
  Engine::Current().Scenes.SetActive(*behind->root_);
  lifecycle_.Surroundings.BackManager->RegisterScreen(*behind);

  // The nodes are unloaded by now, but the local pointer still holds the overlay for its last
  // hook.
  co_await lifecycle_.DidDisappear(overlay);
  turn.reset();
  // Completes WaitForExit after the turn has ended, so the waiting code can ask for the next
  // change.
  overlay->Closed();
  co_await TellUncovered(behind, result);
}

void SceneManager::ReplaceOverlay(Shared<ISceneData> data, bool withVisibleOverlay, Progress progress) {
  SwapOverlay({std::move(data), std::move(progress), withVisibleOverlay}).Detach();
}

// Replaces the top overlay. The scene behind it gets OnOverlayExit only if the new overlay fails to open.
Task<> SceneManager::SwapOverlay(Overlay next) {
  auto old = TopScene();
  auto turn = co_await transitions_->TryStart();
  if (!turn || old != TopScene()) co_return;
  if (overlayScenes_.empty()) throw std::logic_error("There is no overlay to replace.");

  // Described before the old overlay leaves the list, so the text names it as the current scene.
  auto between = DescribeChange(next.Data.get());
  co_await lifecycle_.WillDisappear(old);
  co_await lifecycle_.DidDisappear(old);
  // Removed before the new one opens, so its sorting orders are free for the new overlay.
  overlayScenes_.pop_back();
  auto behind = TopScene();
  auto overlay = co_await Tolerated(OpenOverlay(next), between);
  // The old overlay stays loaded until the new one has opened or failed, so the scene behind isn't
  // exposed in between.
  co_await Engine::Current().Scenes.Unload(old->root_);

  if (!overlay) lifecycle_.Surroundings.BackManager->RegisterScreen(*behind);
  turn.reset();
  old->Closed();
  if (overlay)
    co_await lifecycle_.Appear(overlay);
  else
    co_await TellUncovered(behind, {});
}

Task<> SceneManager::TellCovered(Scene behind, HookPhase phase) {
  // A scene that is already covered isn't told again, for example when the overlay above it is
  // closed normally.
  if (std::exchange(behind->covered_, true)) co_return;
  co_await Tolerated(lifecycle_.Call(behind, &BaseScene::OnOverlayEnter, phase), behind->Name());
}

Task<> SceneManager::TellUncovered(Scene behind, Result result) {
  // Both fields are set before the hook, so OnOverlayExit can read the result and finds the scene
  // active. A null result replaces an earlier one.
  behind->overlaySceneDataResult_ = result;
  behind->covered_ = false;
  co_await Tolerated(lifecycle_.Call(behind, &BaseScene::OnOverlayExit, HookPhase::AfterChange), behind->Name());
}

void SceneManager::ThrowOtherScene(const BaseScene& opened, const std::type_info& wanted) {
  // The typeid of the reference gives the actual class of the opened scene, not BaseScene.
  throw std::logic_error(
      fmt::format("Tipo da cena do overlay aberto não é a mesma do requisitado.Atual: {}, requisitado: {}",
                  boost::core::demangle(typeid(opened).name()), boost::core::demangle(wanted.name())));
}

}
