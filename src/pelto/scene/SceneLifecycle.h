#pragma once
#include "pelto/scene/BaseScene.h"
#include "pelto/scene/SceneLoadingProgress.h"
#include "pelto/scene/SceneTransitions.h"

namespace Pelto {

// What every scene needs of the application.
struct SceneSurroundings {
  IApplication* Application = nullptr;
  Ref<Pelto::BackManager> BackManager;
  Ref<AlertManager> MainAlertManager;
  Ref<Camera> MainCamera;
};

// Builds scenes and calls their hooks and the application's. A failure in a leaving scene is logged, and the change
// goes on.
class SceneLifecycle {
public:
  using Scene = std::shared_ptr<BaseScene>;  // shared: DidDisappear may run after its destruction

  struct Opening {
    Shared<ISceneData> Data;
    Shared<ISceneDataResult> Result;  // of the scene that was closed to come here
    std::shared_ptr<ISceneLoadingProgress> Follower;
    SceneType Type = SceneType::Scene;
  };
  Task<Scene> Load(Opening);
  void SetUp(BaseScene&, Node& root, const Opening&);

  Task<> Enter(Scene);          // Load, DidLoad and WillAppear
  Task<> Appear(Scene);         // DidAppear; it gets the back button
  Task<> WillDisappear(Scene);  // it loses the back button
  Task<> DidDisappear(Scene);

  using Hook = Task<> (BaseScene::*)();
  Task<> Call(Scene, Hook, HookPhase);
  Task<> Fire(Scene, const char* name, Hook, HookPhase = HookPhase::DuringChange);  // Call, and records the duration

  SceneSurroundings Surroundings;
  Ref<SceneTransitions> Transitions;
};

}
