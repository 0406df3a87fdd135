#pragma once
#include <functional>
#include <memory>

#include "pelto/Pelto.h"
#include "platform/scene/Scenes.h"

namespace Pelto {

// Follows a scene that is being loaded.
class ISceneLoadingProgress {
public:
  virtual ~ISceneLoadingProgress() = default;
  virtual void SetAsyncOperation(std::shared_ptr<Scenes::Loading>) = 0;
  virtual void OnReportProgress() = 0;  // each frame
};

// Tells how far a scene is, and can hold it back until somebody wants it.
class SceneLoadingProgress : public ISceneLoadingProgress {
public:
  using Listener = std::function<void(SceneLoadingProgress&)>;
  SceneLoadingProgress(bool activateSceneOnComplete, Listener onUpdate)
      : InitialActivateSceneOnComplete(activateSceneOnComplete), OnUpdate(std::move(onUpdate)) {}

  float CurrentProgress() const { return AsyncOperation ? AsyncOperation->Progress / 0.9f : 0; }
  bool Done() const { return CurrentProgress() >= 1; }
  void ActivateScene() { AsyncOperation->AllowActivation = true; }

  void SetAsyncOperation(std::shared_ptr<Scenes::Loading> operation) override {
    AsyncOperation = std::move(operation);
    AsyncOperation->AllowActivation = InitialActivateSceneOnComplete;
  }
  void OnReportProgress() override { OnUpdate(*this); }

private:
  std::shared_ptr<Scenes::Loading> AsyncOperation;
  bool InitialActivateSceneOnComplete;
  Listener OnUpdate;
};

}
