#pragma once
#include "pelto/app/BackManager.h"
#include "pelto/app/IApplication.h"
#include "pelto/scene/SceneData.h"

namespace Platform {
class Camera;
class Canvas;
class Visual;
}

namespace Pelto {

class AlertManager;

enum class SceneType { Scene = 0, Overlay = 1 };  // in place of all others, or on top of them

// The behaviour of a screen, a dialog or another overlay. The scene manager calls its hooks, each when the one before
// has ended:
//
//   Load, DidLoad, WillAppear             nothing can be touched yet; a hook that takes its time holds the screen back
//   DidAppear                             the player is here
//   OnOverlayEnter, OnOverlayExit         around all that opens above it
//   WillDisappear, DidDisappear           an overlay is no longer there when the second one runs
//
// What a hook asks of the scene manager happens when the change that is under way is over; the first three must not
// wait for it.
class BaseScene : public Component, public IBackListener {
public:
  template <class T>
  T& GetService() const {
    return Application->GetService<T>();
  }
  // Alerts are the scene's own, and go with it.
  template <class T>
  T& GetManager() const {
    if constexpr (std::same_as<T, AlertManager>)
      return *Alerts;
    else
      return Application->GetManager<T>();
  }
  template <class T>
  T& GetPersistentObject() const {
    return Application->GetPersistentObject<T>();
  }
  void OpenUrl(const std::string& url) const { Application->OpenUrl(url); }

  std::string Name() const { return OpenedWith ? OpenedWith->SceneName() : "DdolScene"; }
  bool ActiveScene() const { return Appeared && !Covered; }  // it is there, and nothing lies above it
  const Shared<ISceneData>& Data() const { return OpenedWith; }

  Ref<Camera> CustomCamera;           // looks at this scene in place of the main camera
  Ref<Canvas> RootCanvas;             // all that there is to see
  Ref<Visual> CanvasBackgroundImage;  // what an overlay dims the scene behind it with

  virtual int SortingOrderRequiredSpace() const { return 1; }  // how far above this an overlay lies
  virtual Task<> DidPause() { return Ready(); }                // the player looks at another program
  virtual Task<> DidResume() { return Ready(); }
  void OnBackClick() override {}

protected:
  virtual Task<> Load() { return Ready(); }
  virtual Task<> DidLoad() { return Ready(); }
  virtual Task<> WillAppear() { return Ready(); }
  virtual Task<> DidAppear() { return Ready(); }
  virtual Task<> WillDisappear() { return Ready(); }
  virtual Task<> DidDisappear() { return Ready(); }
  virtual Task<> OnOverlayEnter() { return Ready(); }
  virtual Task<> OnOverlayExit() { return Ready(); }

  // What the screen that was closed to come back here has left, if it is a T. None otherwise.
  template <class T>
  std::shared_ptr<T> TryGetSceneDataResult() const {
    return std::dynamic_pointer_cast<T>(SceneDataResult);
  }
  // The same of the overlay that was closed last.
  template <class T>
  std::shared_ptr<T> TryGetOverlaySceneDataResult() const {
    return std::dynamic_pointer_cast<T>(OverlaySceneDataResult);
  }

  IApplication* Application = nullptr;
  SceneType Type = SceneType::Scene;

private:
  friend class SceneLifecycle;
  friend class SceneManager;
  virtual void Closed() {}  // for good, its last hook included

  Ref<Node> Root;
  Shared<ISceneData> OpenedWith;
  Shared<ISceneDataResult> SceneDataResult, OverlaySceneDataResult;
  Ref<AlertManager> Alerts;
  bool Appeared = false, Covered = false, Left = false;
  int HooksRunning = 0;
  std::string Durations;
};

// A screen that is opened with a T.
template <std::derived_from<ISceneData> T>
class BaseSceneOf : public BaseScene {
protected:
  T& SceneData() const { return dynamic_cast<T&>(*Data()); }
};

}
