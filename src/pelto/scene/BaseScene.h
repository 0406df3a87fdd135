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

enum class SceneType { Scene = 0, Overlay = 1 };  // a Scene replaces all others, an Overlay lies on top of them

// The behaviour of a screen, a dialog or another overlay. The scene manager calls these hooks, each when the previous
// one has ended:
//   Load, DidLoad, WillAppear             the scene can't be touched yet, and appears when they have ended
//   DidAppear                             the scene takes input
//   OnOverlayEnter, OnOverlayExit         an overlay has opened above the scene, or has closed again
//   WillDisappear, DidDisappear           an overlay is destroyed before its DidDisappear
//
// If a hook asks the scene manager for a change, it happens after the running change. Only DidAppear, OnOverlayEnter
// and OnOverlayExit may wait for it. In the other hooks the wait fails.
class BaseScene : public Component, public IBackListener {
public:
  template <class T>
  T& GetService() const {
    return Application->GetService<T>();
  }
  // Each scene has its own AlertManager, which is destroyed with it.
  template <class T>
  T& GetManager() const {
    if constexpr (std::same_as<T, AlertManager>)
      return *alerts_;
    else
      return Application->GetManager<T>();
  }
  template <class T>
  T& GetPersistentObject() const {
    return Application->GetPersistentObject<T>();
  }
  void OpenUrl(const std::string& url) const { Application->OpenUrl(url); }

  std::string Name() const { return data_ ? data_->SceneName() : "DdolScene"; }
  bool ActiveScene() const { return appeared_ && !covered_; }  // has appeared, and no overlay covers it
  const Shared<ISceneData>& Data() const { return data_; }

  Ref<Camera> CustomCamera;           // replaces the main camera for this scene
  Ref<Canvas> RootCanvas;             // holds the scene's whole interface
  Ref<Visual> CanvasBackgroundImage;  // the layer that dims what lies behind an overlay

  virtual int SortingOrderRequiredSpace() const { return 1; }  // the number of sorting orders that the scene uses
  virtual Task<> DidPause() { return Ready(); }                // called when the window was hidden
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

  // Returns the result of the screen that was closed to return to this one, or null if it isn't a T.
  template <class T>
  std::shared_ptr<T> TryGetSceneDataResult() const {
    return std::dynamic_pointer_cast<T>(sceneDataResult_);
  }
  // Returns the result of the overlay that was closed last, or null if it isn't a T.
  template <class T>
  std::shared_ptr<T> TryGetOverlaySceneDataResult() const {
    return std::dynamic_pointer_cast<T>(overlaySceneDataResult_);
  }

  IApplication* Application = nullptr;
  SceneType Type = SceneType::Scene;

private:
  friend class SceneLifecycle;
  friend class SceneManager;
  virtual void Closed() {}  // called after DidDisappear

  Ref<Node> root_;
  Shared<ISceneData> data_;
  Shared<ISceneDataResult> sceneDataResult_, overlaySceneDataResult_;
  Ref<AlertManager> alerts_;
  bool appeared_ = false, covered_ = false, leaving_ = false;
  std::string durations_;
};

template <std::derived_from<ISceneData> T>
class BaseSceneOf : public BaseScene {
protected:
  T& SceneData() const { return dynamic_cast<T&>(*Data()); }
};

}
