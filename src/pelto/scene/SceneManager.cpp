#include "pelto/scene/SceneManager.h"

#include "pelto/scene/Tolerated.h"
#include "platform/object/Node.h"

namespace Pelto {

namespace {

template <class T>
std::vector<T> Pile(std::vector<T> below, T top) {
  below.push_back(std::move(top));
  return below;
}

template <class T>
void Append(std::vector<T>& list, const std::vector<T>& more) {
  list.insert(list.end(), more.begin(), more.end());
}

}

SceneManager& SceneManager::Init(const SceneSurroundings& around, BaseScene& ddolScene) {
  if (DdolScene) throw std::logic_error("SceneManager already initialized");
  Owner().Name = "SceneManager";
  MainThread = std::this_thread::get_id();
  Transitions = Owner().Add<SceneTransitions>();
  Life.Around = around;
  Life.SetUp(ddolScene, *ddolScene.Owner().Parent(), {});
  DdolScene = std::static_pointer_cast<BaseScene>(ddolScene.shared_from_this());
  return *this;
}

Task<> SceneManager::StartFirstScene(Shared<ISceneData> firstScene) {
  co_await Life.Call(DdolScene, &BaseScene::Load);
  co_await Life.Call(DdolScene, &BaseScene::DidLoad);
  co_await Life.Call(DdolScene, &BaseScene::WillAppear);
  co_await Life.Call(DdolScene, &BaseScene::DidAppear);
  PushStack({firstScene});
}

void SceneManager::Push(Shared<ISceneData> top, Progress progress, SceneDataStack below) {
  Navigate({.Screens = Pile(below, top), .Progress = progress});
}
void SceneManager::Pop(Result result, Progress progress) {
  Navigate({.Goes = Navigation::Screen, .ForNext = result, .Progress = progress});
}
void SceneManager::Replace(Shared<ISceneData> top, Progress progress, SceneDataStack below) {
  Navigate({.Goes = Navigation::Screen, .Screens = Pile(below, top), .Progress = progress});
}

void SceneManager::PushStack(SceneDataStack top, Progress progress, std::vector<SceneDataStack> below) {
  Navigate({.Stacks = Pile(below, top), .Progress = progress});
}
void SceneManager::PopStack(Result result, Progress progress) {
  Navigate({.Goes = Navigation::Stack, .ForNext = result, .Progress = progress});
}
void SceneManager::ReplaceStack(SceneDataStack top, Progress progress, std::vector<SceneDataStack> below) {
  Navigate({.Goes = Navigation::Stack, .Stacks = Pile(below, top), .Progress = progress});
}

void SceneManager::Navigate(Navigation change) {
  ExceptIfNotOnMainThread();
  ChangeStacks(std::move(change), MainScene).Detach();
}

Task<> SceneManager::ChangeStacks(Navigation change, Scene from) {
  auto turn = co_await Transitions->TryStart(AnyHookRuns());
  if (!turn) co_return;
  if (change.Goes && from != MainScene) co_return;  // the screen that was to go is gone

  auto stacks = SceneDataStacks;
  auto before = MainScene;
  auto* destination = !change.Screens.empty()  ? change.Screens.front().get()
                      : !change.Stacks.empty() ? change.Stacks.front().back().get()
                                               : nullptr;
  auto scene = co_await Tolerated(ChangeMainScene(change), Between(destination));
  if (!scene) SceneDataStacks = stacks;
  if (!scene && MainScene != before && !stacks.empty()) {  // back to where the player was
    MainScene = nullptr;
    scene = co_await Tolerated(ChangeMainScene({}), Between(nullptr));
  }
  turn.reset();
  if (scene) co_await Life.Appear(scene);
}

void SceneManager::Apply(const Navigation& change) {
  auto& stacks = SceneDataStacks;
  if (stacks.empty() && (change.Goes || change.Stacks.empty())) throw std::logic_error("There is no screen yet.");
  if (change.Goes == Navigation::Stack) stacks.pop_back();
  if (change.Goes == Navigation::Screen) stacks.back().pop_back();
  if (!change.Screens.empty()) Append(stacks.back(), change.Screens);
  Append(stacks, change.Stacks);
  if (!stacks.empty() && stacks.back().empty()) stacks.pop_back();
  if (stacks.empty()) throw std::logic_error("There is no screen to go back to.");
}

Task<SceneManager::Scene> SceneManager::ChangeMainScene(Navigation change) {
  if (!OverlayScenes.empty()) throw std::logic_error("Não pode carregar cena em cima de overlays.");
  Apply(change);
  SceneLifecycle::Opening next{SceneDataStacks.back().back(), change.ForNext, change.Progress};

  if (MainScene) {
    Leaving = MainScene;
    co_await Life.WillDisappear(Leaving);
    co_await Life.DidDisappear(Leaving);
    Leaving = MainScene = nullptr;
  }
  MainScene = co_await Life.Load(next);
  co_await Life.Enter(MainScene);
  co_return MainScene;
}

void SceneManager::ExceptIfNotOnMainThread() const {
  if (std::this_thread::get_id() != MainThread)
    throw std::logic_error("Alterações de cena (push, pop, replace) não podem ser feitos fora da main thread.");
}

std::vector<SceneManager::Scene> SceneManager::LoadedScenes() const {
  std::vector<Scene> scenes(OverlayScenes.rbegin(), OverlayScenes.rend());
  if (MainScene) scenes.push_back(MainScene);
  if (DdolScene) scenes.push_back(DdolScene);
  return scenes;
}

SceneManager::Scene SceneManager::TopScene() const { return OverlayScenes.empty() ? MainScene : OverlayScenes.back(); }

bool SceneManager::AnyHookRuns() const {
  auto busy = [](auto& scene) { return scene->HooksRunning > 0; };
  return (Leaving && busy(Leaving)) || std::ranges::any_of(LoadedScenes(), busy);
}

std::string SceneManager::Between(const ISceneData* destination) const {
  auto scene = TopScene();
  if (!scene) return "";
  return "cena atual " + scene->Name() + (destination ? ", cena destino, " + destination->SceneName() : "");
}

Task<> SceneManager::TellAll(Task<> (BaseScene::*what)()) const {
  std::vector<Task<>> steps;
  for (auto& scene : LoadedScenes()) steps.push_back((scene.get()->*what)());
  return WhenAll(std::move(steps));
}

void SceneManager::ResetApp() { OverlayScenes.clear(); }

}
