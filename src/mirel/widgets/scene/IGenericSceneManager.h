#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/scene/SceneManager.h"

namespace Mirel {

// What the parts of a screen or a dialog can ask of it: services and managers, and to open another screen or dialog.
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

  // These return at once. What a dialog answers reaches the screen in its OnOverlayExit.
  void PushScene(Shared<ISceneData> next) { Scenes().Push(std::move(next)); }
  void ReloadScene() { Scenes().Replace(Self().Data()); }  // builds this screen again from its data
  template <class Data>
  void LegacyPushOverlay(Data data, bool withVisibleOverlay = true) {
    Scenes().PushOverlay(std::move(data), withVisibleOverlay).Detach();
  }
  void PopOverlay(Shared<ISceneDataResult> result = {}) { Scenes().PopOverlay(std::move(result)); }

  // For callers that wait for the overlay's answer.
  template <class Data>
  auto PushOverlay(Data data) {
    return Scenes().PushOverlay(std::move(data));
  }

  void StartRoutine(Task<> routine) { Self().Run(std::move(routine)); }  // ends with the screen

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
