#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneManager.h"

namespace Mirel {

// What the parts of a screen or dialog can use: services, managers, and functions that open other screens and dialogs.
class IGenericSceneManager {
public:
  template <class T>
  T& GetService() {
    return Self().GetService<T>();
  }
  template <class T>
  T& GetManager() {
    return Self().GetManager<T>();
  }
  virtual IApplication& GetApplication() = 0;  // for alerts and the loading overlay

  // These functions return at once. The screen gets a dialog's answer in its OnOverlayExit.
  void PushScene(Shared<ISceneData> next) { Scenes().Push(std::move(next)); }
  void ReloadScene() { Scenes().Replace(Self().Data()); }  // creates this screen again from its data
  template <class Data>
  void LegacyPushOverlay(Data data, bool withVisibleOverlay = true) {
    Scenes().PushOverlay(std::move(data), withVisibleOverlay).Detach();
  }
  void PopOverlay(Shared<ISceneDataResult> result = {}) { Scenes().PopOverlay(std::move(result)); }

  // Returns the overlay, so that the caller can wait for its answer.
  template <class Data>
  auto PushOverlay(Data data) {
    return Scenes().PushOverlay(std::move(data));
  }

  void StartRoutine(Task<> routine) { Self().Run(std::move(routine)); }  // the task is stopped when the screen closes

  void EnableNativeBack() { NativeBackIsEnabled = true; }
  void DisableNativeBack() { NativeBackIsEnabled = false; }
  bool NativeBackIsEnabled = true;

protected:
  ~IGenericSceneManager() = default;
  virtual BaseScene& Self() = 0;

private:
  SceneManager& Scenes() { return GetManager<SceneManager>(); }
};

}
