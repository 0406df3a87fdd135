/*
 * Lets a caller follow the loading of a scene and decide when it may be activated. The loader
 * hands over the operation first, then reports in each frame.
 */
#pragma once
#include <functional>
#include <memory>

#include "pelto/Pelto.h"
#include "platform/scene/Scenes.h"

namespace Pelto {

class ISceneLoadingProgress {
public:
  virtual ~ISceneLoadingProgress() = default;
  virtual void SetAsyncOperation(std::shared_ptr<Scenes::Loading>) = 0;
  virtual void OnReportProgress() = 0;  // called in each frame
};

// The scene can be held back until ActivateScene is called.
class SceneLoadingProgress : public ISceneLoadingProgress {
public:
  using Listener = std::function<void(SceneLoadingProgress&)>;
  SceneLoadingProgress(bool activateSceneOnComplete, Listener onUpdate)
      : activateOnComplete_(activateSceneOnComplete), onUpdate_(std::move(onUpdate)) {}

  // A Progress of 0.45 gives 0.5, and 0.9 gives 1, which counts as done. Before there is an
  // operation, the result is 0.
  float CurrentProgress() const { return asyncOperation_ ? asyncOperation_->Progress / 0.9f : 0; }
  bool Done() const { return CurrentProgress() >= 1; }
  // Needs the operation, so it must come after SetAsyncOperation.
  void ActivateScene() { asyncOperation_->AllowActivation = true; }

  void SetAsyncOperation(std::shared_ptr<Scenes::Loading> operation) override {
    asyncOperation_ = std::move(operation);
    asyncOperation_->AllowActivation = activateOnComplete_;
  }
  // The listener must not be empty, as calling an empty std::function throws.
  void OnReportProgress() override { onUpdate_(*this); }

private:
  std::shared_ptr<Scenes::Loading> asyncOperation_;
  bool activateOnComplete_;
  Listener onUpdate_;
};

}
