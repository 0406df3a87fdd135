/*
 * Loads a scene by the name in its data, connects it to its surroundings and runs its hooks. A
 * scene passes through Load, Enter, Appear, WillDisappear and DidDisappear in this order, and the
 * caller decides when. Errors in Load and Enter reach the caller, while the later steps wrap their
 * hooks in Tolerated. Fire collects the hook times in the scene, and they are logged after
 * appearing and after closing.
 */
#include "pelto/scene/SceneLifecycle.h"

#include "pelto/alert/AlertManager.h"
#include "pelto/scene/Tolerated.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Canvas.h"
#include "platform/time/TimeSpan.h"

namespace Pelto {

namespace {

// Searches only the direct children of the root, and returns null if none of them has a canvas.
Ref<Canvas> CanvasOf(const Node& root) {
  Ref<Canvas> found;
  for (auto& child : root.Children())
    if (auto* canvas = child->Find<Canvas>()) {
      if (found) throw std::logic_error("Não pode haver mais de um canvas no root da cena");
      found = canvas;
    }
  return found;
}

// Runs detached beside the load, so it holds shared pointers to both objects. The follower gets
// the operation before its first report, and no report once the scene is loaded.
Task<> Follow(std::shared_ptr<ISceneLoadingProgress> follower, std::shared_ptr<Scenes::Loading> loading) {
  follower->SetAsyncOperation(loading);
  for (; !loading->Loaded.Done(); co_await NextFrame()) follower->OnReportProgress();
}

// Empties the collected text, so the times logged at unloading don't repeat those of loading.
void LogDurations(const BaseScene& scene, std::string& durations, std::string_view what) {
  Log::Info("Scene {} {} Durations{}", scene.Name(), what, std::exchange(durations, {}));
}

}

Task<SceneLifecycle::Scene> SceneLifecycle::Load(Opening how) {
  bool overlay = how.Type == SceneType::Overlay;
  auto loading =
      Engine::Current().Scenes.Load(how.Data->SceneName(), overlay ? Scenes::Mode::Additive : Scenes::Mode::Single);
  if (how.Follower) Follow(how.Follower, loading).Detach();
  auto root = co_await loading->Loaded.Wait();
  Log::Info("scene: {}, mode: {}", root->Name, overlay ? "Additive" : "Single");

  auto* scene = root->FindBelow<BaseScene>();
  try {
    if (!scene) throw std::logic_error("The scene \"" + root->Name + "\" has no controller.");
    SetUp(*scene, *root, how);
  } catch (...) {
    // Without this, a scene that couldn't be set up would stay loaded with nobody holding it.
    root->Destroy();
    throw;
  }
  co_return std::static_pointer_cast<BaseScene>(scene->shared_from_this());
}

void SceneLifecycle::SetUp(BaseScene& scene, Node& root, const Opening& how) {
  scene.root_ = root;
  scene.RootCanvas = CanvasOf(root);
  scene.Application = Surroundings.Application;
  scene.Type = how.Type;
  scene.data_ = how.Data;
  scene.sceneDataResult_ = how.Result;
  scene.alerts_ = root.AddChild("AlertManager").Add<AlertManager>().Init(*Surroundings.MainAlertManager);

  // An overlay leaves the main camera as the screen below has set it.
  if (how.Type == SceneType::Overlay) return;
  Surroundings.MainCamera->Owner().SetActive(!scene.CustomCamera);
  Canvas::FitAll();
}

Task<> SceneLifecycle::Enter(Scene scene) {
  co_await Surroundings.Application->SceneWillLoad(*scene);
  co_await Fire(scene, "Load", &BaseScene::Load);
  co_await Fire(scene, "DidLoad", &BaseScene::DidLoad);
  co_await Surroundings.Application->SceneWillAppear(*scene);
  co_await Fire(scene, "WillAppear", &BaseScene::WillAppear);
}

Task<> SceneLifecycle::Appear(Scene scene) {
  Surroundings.BackManager->RegisterScreen(*scene);
  co_await Tolerated(Fire(scene, "DidAppear", &BaseScene::DidAppear, HookPhase::AfterChange), scene->Name());
  // The scene may have been closed during DidAppear, and must not be marked as appeared after
  // that.
  if (scene->leaving_) co_return;
  scene->appeared_ = true;
  co_await Tolerated(Surroundings.Application->SceneDidAppear(*scene), scene->Name());
  LogDurations(*scene, scene->durations_, "Load");
}

Task<> SceneLifecycle::WillDisappear(Scene scene) {
  // Set before the first wait, so that an Appear still waiting for DidAppear sees it.
  scene->leaving_ = true;
  Surroundings.BackManager->Unregister(*scene);
  co_await Tolerated(Surroundings.Application->SceneWillDisappear(*scene), scene->Name());
  co_await Tolerated(Fire(scene, "WillDisappear", &BaseScene::WillDisappear), scene->Name());
}

Task<> SceneLifecycle::DidDisappear(Scene scene) {
  co_await Tolerated(Fire(scene, "DidDisappear", &BaseScene::DidDisappear), scene->Name());
  scene->appeared_ = false;
  co_await Tolerated(Surroundings.Application->SceneDidDisappear(*scene), scene->Name());
  LogDurations(*scene, scene->durations_, "Unload");
}

Task<> SceneLifecycle::Call(Scene scene, Hook hook, HookPhase phase) {
  // The function holds the scene, which keeps it alive until the hook has been called.
  return Transitions->RunHook([scene, hook] { return (scene.get()->*hook)(); }, phase);
}

// The time covers the whole wait for RunHook, not just the hook's own work. A hook that throws
// adds no line.
Task<> SceneLifecycle::Fire(Scene scene, const char* name, Hook hook, HookPhase phase) {
  auto start = std::chrono::steady_clock::now();
  co_await Call(scene, hook, phase);
  std::chrono::duration<double> taken = std::chrono::steady_clock::now() - start;
  scene->durations_ += fmt::format("\nduracao do {} foi de {}", name, TimeSpan::FromSeconds(taken.count()).ToString());
}

}
