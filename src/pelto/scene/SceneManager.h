#pragma once
#include <thread>

#include "pelto/scene/SceneLifecycle.h"
#include "pelto/scene/SceneTransitions.h"

namespace Pelto {

// Brings screens and overlays, one change at a time.
//
// There is one screen at a time. Those below it in the stack exist only as their data, from which they are built again
// when the player comes back to them. Overlays lie above it and leave it alone; while there is one, the screen can't be
// changed. What can't be opened leaves the player where he was.
class SceneManager : public Component, public IManager {
public:
  using Progress = std::shared_ptr<ISceneLoadingProgress>;
  using Result = Shared<ISceneDataResult>;

  // The persistent scene lasts as long as the program.
  SceneManager& Init(const SceneSurroundings&, BaseScene& ddolScene);
  Task<> StartFirstScene(Shared<ISceneData>);

  // All of these return at once.
  void Push(Shared<ISceneData> top, Progress = {}, SceneDataStack below = {});
  void Pop(Result = {}, Progress = {});
  void Replace(Shared<ISceneData> top, Progress = {}, SceneDataStack below = {});

  // The same with a whole stack, which is left at once.
  void PushStack(SceneDataStack top, Progress = {}, std::vector<SceneDataStack> below = {});
  void PopStack(Result = {}, Progress = {});
  void ReplaceStack(SceneDataStack top, Progress = {}, std::vector<SceneDataStack> below = {});

  // Gives the overlay back when it is open: `auto dialog = co_await scenes.PushOverlay(ConsentSceneData());`
  // A visible one dims what lies behind it. That can't be touched in either case.
  template <class Data>
  Task<std::shared_ptr<typename Data::Scene>> PushOverlay(Data data, bool withVisibleOverlay = true,
                                                          Progress progress = {});
  void ReplaceOverlay(Shared<ISceneData>, bool withVisibleOverlay = true, Progress = {});
  void PopOverlay(Result = {});
  Task<> PopOverlayAsync(Result = {});  // until the scene behind has dealt with it

  template <class TScene>
  bool CheckLoaded() const;

  Task<> DidPause() { return TellAll(&BaseScene::DidPause); }
  Task<> DidResume() { return TellAll(&BaseScene::DidResume); }
  void ResetApp();

private:
  using Scene = SceneLifecycle::Scene;

  // A change of the stacks: first something goes, then something comes.
  struct Navigation {
    enum { Nothing, Screen, Stack } Goes = Nothing;
    SceneDataStack Screens = {};
    std::vector<SceneDataStack> Stacks = {};
    Result ForNext = {};
    SceneManager::Progress Progress = {};
  };
  void Navigate(Navigation);
  Task<> ChangeStacks(Navigation, Scene from);
  Task<Scene> ChangeMainScene(Navigation);
  void Apply(const Navigation&);

  struct Overlay {
    Shared<ISceneData> Data;
    SceneManager::Progress Progress;
    bool Dims = true;  // what lies behind it
  };
  Task<Scene> LoadOverlay(Overlay);
  Task<Scene> OpenOverlay(Overlay);
  Task<> SwapOverlay(Overlay);
  Task<> UnloadOverlay(Result);
  void AddInputBlocker(BaseScene&, bool dims);
  Task<> TellCovered(Scene);
  Task<> TellUncovered(Scene, Result);
  [[noreturn]] static void ThrowOtherScene(const BaseScene& opened, const std::type_info& wanted);

  Task<> TellAll(Task<> (BaseScene::*what)()) const;
  std::vector<Scene> LoadedScenes() const;  // from the top down
  Scene TopScene() const;
  bool AnyHookRuns() const;
  std::string Between(const ISceneData* destination) const;  // for the log
  void ExceptIfNotOnMainThread() const;

  SceneLifecycle Life;
  Ref<SceneTransitions> Transitions;
  std::thread::id MainThread;

  std::vector<SceneDataStack> SceneDataStacks;
  Scene DdolScene, MainScene, Leaving;
  std::vector<Scene> OverlayScenes;  // the latest last
};

template <class Data>
Task<std::shared_ptr<typename Data::Scene>> SceneManager::PushOverlay(Data data, bool withVisibleOverlay,
                                                                      Progress progress) {
  auto scene = co_await LoadOverlay({std::move(data), std::move(progress), withVisibleOverlay});
  auto wanted = std::dynamic_pointer_cast<typename Data::Scene>(scene);
  if (!wanted) ThrowOtherScene(*scene, typeid(typename Data::Scene));
  co_return wanted;
}

template <class TScene>
bool SceneManager::CheckLoaded() const {
  return std::ranges::any_of(LoadedScenes(), [](auto& scene) { return dynamic_cast<TScene*>(scene.get()); });
}

}
