#pragma once
#include "pelto/scene/BaseScene.h"
#include "pelto/scene/SceneLoadingProgress.h"

namespace Pelto {

// What scenes live among.
struct SceneSurroundings {
  IApplication* Application = nullptr;
  Ref<Pelto::BackManager> BackManager;
  Ref<AlertManager> MainAlertManager;
  Ref<Camera> MainCamera;
};

// Takes scenes through their lives: builds them and calls their hooks, with those of the application around them.
// Nothing that fails in a scene on its way out keeps the player there.
class SceneLifecycle {
public:
  using Scene = std::shared_ptr<BaseScene>;  // the last hook runs when it is no longer there

  struct Opening {
    Shared<ISceneData> Data;
    Shared<ISceneDataResult> Result;  // of the scene that was closed to come here
    std::shared_ptr<ISceneLoadingProgress> Follower;
    SceneType Type = SceneType::Scene;
  };
  Task<Scene> Load(Opening);
  void SetUp(BaseScene&, Node& root, const Opening&);

  Task<> Enter(Scene);          // up to where it can be touched
  Task<> Appear(Scene);         // the player is there
  Task<> WillDisappear(Scene);  // he can't go back from it any more
  Task<> DidDisappear(Scene);

  using Hook = Task<> (BaseScene::*)();
  Task<> Call(Scene, Hook);
  Task<> Fire(Scene, const char* name, Hook);  // and notes how long it took

  SceneSurroundings Around;
};

}
