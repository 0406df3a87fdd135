#pragma once
#include <thread>

#include "pelto/scene/SceneLifecycle.h"
#include "pelto/scene/SceneTransitions.h"

namespace Pelto {

// Only one screen exists at a time. Those below it in the stack exist only as their data, and are built again when the
// player returns. While there is an overlay, the screen can't be changed.
class SceneManager : public Component, public IManager {
public:
  using Progress = std::shared_ptr<ISceneLoadingProgress>;
  using Result = Shared<ISceneDataResult>;

  // The persistent scene exists as long as the program.
  SceneManager& Init(const SceneSurroundings&, BaseScene& ddolScene);
  Task<> StartFirstScene(Shared<ISceneData>);

  // All these functions return at once. The change happens later.
  void Push(Shared<ISceneData> top, Progress = {}, SceneDataStack below = {});
  void Pop(Result = {}, Progress = {});
  void Replace(Shared<ISceneData> top, Progress = {}, SceneDataStack below = {});

  // Does the same for a whole stack of screens.
  void PushStack(SceneDataStack top, Progress = {}, std::vector<SceneDataStack> below = {});
  void PopStack(Result = {}, Progress = {});
  void ReplaceStack(SceneDataStack top, Progress = {}, std::vector<SceneDataStack> below = {});

  // Returns the overlay when it is open: `auto dialog = co_await scenes.PushOverlay(ConsentSceneData());`
  // `withVisibleOverlay` dims what lies behind it. Presses behind it are blocked in both cases.
  template <class Data>
  Task<std::shared_ptr<typename Data::Scene>> PushOverlay(Data data, bool withVisibleOverlay = true,
                                                          Progress progress = {});
  void ReplaceOverlay(Shared<ISceneData>, bool withVisibleOverlay = true, Progress = {});
  void PopOverlay(Result = {});
  Task<> PopOverlayAsync(Result = {});  // ends after OnOverlayExit of the scene behind the overlay

  template <class TScene>
  bool CheckLoaded() const;

  Task<> DidPause() { return TellAll(&BaseScene::DidPause); }
  Task<> DidResume() { return TellAll(&BaseScene::DidResume); }
  void ResetApp();  // stops all changes; the scenes stay until the restart destroys them

private:
  using Scene = SceneLifecycle::Scene;

  // A change of the stacks: first screens are removed, then others are added.
  struct Navigation {
    enum { Nothing, Screen, Stack } Removes = Nothing;
    SceneDataStack Screens = {};
    std::vector<SceneDataStack> Stacks = {};
    Result ResultForNext = {};
    SceneManager::Progress Progress = {};
  };
  void Navigate(Navigation);
  Task<> ChangeStacks(Navigation, Scene from);
  Task<Scene> ChangeMainScene(Navigation);
  void Apply(const Navigation&);

  struct Overlay {
    Shared<ISceneData> Data;
    SceneManager::Progress Progress;
    bool Dims = true;
  };
  Task<Scene> LoadOverlay(Overlay);
  Task<Scene> OpenOverlay(Overlay);
  Task<> SwapOverlay(Overlay);
  Task<> UnloadOverlay(Result);
  void AddInputBlocker(BaseScene&, bool dims);
  Task<> TellCovered(Scene, HookPhase);
  Task<> TellUncovered(Scene, Result);
  [[noreturn]] static void ThrowOtherScene(const BaseScene& opened, const std::type_info& wanted);

  Task<> TellAll(Task<> (BaseScene::*what)()) const;
  std::vector<Scene> LoadedScenes() const;  // the topmost scene comes first
  Scene TopScene() const;
  std::string DescribeChange(const ISceneData* destination) const;  // for the log
  void ExceptIfNotOnMainThread() const;

  SceneLifecycle lifecycle_;
  Ref<SceneTransitions> transitions_;
  std::thread::id mainThread_;

  std::vector<SceneDataStack> sceneDataStacks_;
  Scene ddolScene_, mainScene_;
  std::vector<Scene> overlayScenes_;  // the latest one is the last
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
