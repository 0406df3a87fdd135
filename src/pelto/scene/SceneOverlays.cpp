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
  auto turn = co_await Transitions->TryStart(AnyHookRuns());
  if (!turn) throw std::logic_error(SceneTransitions::Refusal);

  auto behind = TopScene();
  if (!behind) throw std::logic_error("There is no screen yet.");
  Life.Around.BackManager->Unregister(*behind);
  Scene overlay;
  try {
    overlay = co_await OpenOverlay(next);
  } catch (...) {
    Life.Around.BackManager->Register(*behind);
    throw;
  }
  turn.reset();

  co_await Life.Appear(overlay);
  if (!overlay->Left) co_await TellCovered(behind);
  co_return overlay;
}

// One that fails on its way leaves nothing behind.
Task<SceneManager::Scene> SceneManager::OpenOverlay(Overlay next) {
  auto overlay = co_await Life.Load({next.Data, {}, next.Progress, SceneType::Overlay});
  try {
    AddInputBlocker(*overlay, next.Dims);
    OverlayScenes.push_back(overlay);
    Engine::Current().Scenes.SetActive(*overlay->Root);
    co_await Life.Enter(overlay);
  } catch (...) {
    std::erase(OverlayScenes, overlay);
    overlay->Root->Destroy();
    Engine::Current().Scenes.SetActive(*TopScene()->Root);
    throw;
  }
  co_return overlay;
}

// Its canvas lies above all that is there, and catches every touch that misses what stands on it.
void SceneManager::AddInputBlocker(BaseScene& overlay, bool dims) {
  int order = MainScene->SortingOrderRequiredSpace();
  for (auto& scene : OverlayScenes) order += scene->SortingOrderRequiredSpace();
  overlay.RootCanvas->SetOrder(order);

  Builder canvas(overlay.RootCanvas->Owner());
  if (dims) {
    auto backdrop = canvas.Filling("VisibleOverlay").Boxed("scrim");
    backdrop.Here.MoveFirst();
    overlay.CanvasBackgroundImage = backdrop.Here.Find<DsImageSolid>();
  }
  auto blocker = canvas.Filling("OverlayInputBlocker");
  blocker.Add<RaycastTarget>();
  blocker.Here.MoveFirst();
}

void SceneManager::PopOverlay(Result result) {
  ExceptIfNotOnMainThread();
  UnloadOverlay(std::move(result)).Detach();
}

Task<> SceneManager::PopOverlayAsync(Result result) { return UnloadOverlay(std::move(result)); }

Task<> SceneManager::UnloadOverlay(Result result) {
  auto overlay = TopScene();
  auto turn = co_await Transitions->TryStart(AnyHookRuns());
  if (!turn || overlay != TopScene()) co_return;  // it is closed already
  if (OverlayScenes.empty()) throw std::logic_error("There is no overlay to close.");

  auto behind = OverlayScenes.size() > 1 ? OverlayScenes.end()[-2] : MainScene;
  co_await TellCovered(behind);
  co_await Life.WillDisappear(overlay);
  co_await Engine::Current().Scenes.Unload(overlay->Root);
  OverlayScenes.pop_back();
  Engine::Current().Scenes.SetActive(*behind->Root);
  Life.Around.BackManager->Register(*behind);

  Leaving = overlay;
  co_await Life.DidDisappear(overlay);
  Leaving = nullptr;
  turn.reset();
  overlay->Closed();
  co_await TellUncovered(behind, result);
}

void SceneManager::ReplaceOverlay(Shared<ISceneData> data, bool withVisibleOverlay, Progress progress) {
  SwapOverlay({std::move(data), std::move(progress), withVisibleOverlay}).Detach();
}

// The scene behind hears of it only when there is nothing to replace the old one with.
Task<> SceneManager::SwapOverlay(Overlay next) {
  auto old = TopScene();
  auto turn = co_await Transitions->TryStart(AnyHookRuns());
  if (!turn || old != TopScene()) co_return;
  if (OverlayScenes.empty()) throw std::logic_error("There is no overlay to replace.");

  auto between = Between(next.Data.get());
  Leaving = old;
  co_await Life.WillDisappear(old);
  co_await Life.DidDisappear(old);
  Leaving = nullptr;
  OverlayScenes.pop_back();
  auto behind = TopScene();
  auto overlay = co_await Tolerated(OpenOverlay(next), between);
  co_await Engine::Current().Scenes.Unload(old->Root);

  if (!overlay) Life.Around.BackManager->Register(*behind);
  turn.reset();
  old->Closed();
  if (overlay)
    co_await Life.Appear(overlay);
  else
    co_await TellUncovered(behind, {});
}

Task<> SceneManager::TellCovered(Scene behind) {
  if (std::exchange(behind->Covered, true)) co_return;
  co_await Tolerated(Life.Call(behind, &BaseScene::OnOverlayEnter), behind->Name());
}

Task<> SceneManager::TellUncovered(Scene behind, Result result) {
  behind->OverlaySceneDataResult = result;
  behind->Covered = false;
  co_await Tolerated(Life.Call(behind, &BaseScene::OnOverlayExit), behind->Name());
}

void SceneManager::ThrowOtherScene(const BaseScene& opened, const std::type_info& wanted) {
  throw std::logic_error(
      fmt::format("Tipo da cena do overlay aberto não é a mesma do requisitado.Atual: {}, requisitado: {}",
                  boost::core::demangle(typeid(opened).name()), boost::core::demangle(wanted.name())));
}

}
