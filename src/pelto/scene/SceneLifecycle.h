#pragma once
#include "pelto/scene/BaseScene.h"
#include "pelto/scene/SceneLoadingProgress.h"
#include "pelto/scene/SceneTransitions.h"

namespace Pelto {

struct SceneSurroundings {
  IApplication* Application = nullptr;
  Ref<Pelto::BackManager> BackManager;
  Ref<AlertManager> MainAlertManager;
  Ref<Camera> MainCamera;
};

// Builds scenes, and calls the hooks of the scenes and of the application. If a scene that is being closed fails, that
// is logged and the change goes on.
class SceneLifecycle {
public:
  using Scene = std::shared_ptr<BaseScene>;  // shared, because DidDisappear may run after the scene was destroyed

  struct Opening {
    Shared<ISceneData> Data;
    Shared<ISceneDataResult> Result;  // the result of the scene that was closed
    std::shared_ptr<ISceneLoadingProgress> Follower;
    SceneType Type = SceneType::Scene;
  };
  Task<Scene> Load(Opening);
  void SetUp(BaseScene&, Node& root, const Opening&);

  Task<> Enter(Scene);          // calls Load, DidLoad and WillAppear
  Task<> Appear(Scene);         // calls DidAppear; the scene gets the back button
  Task<> WillDisappear(Scene);  // the scene loses the back button
  Task<> DidDisappear(Scene);

  using Hook = Task<> (BaseScene::*)();
  Task<> Call(Scene, Hook, HookPhase);
  Task<> Fire(Scene, const char* name, Hook, HookPhase = HookPhase::DuringChange);

  SceneSurroundings Surroundings;
  Ref<SceneTransitions> Transitions;
};

}
