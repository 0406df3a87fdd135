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
//   DidAppear                             the scene takes input
//   OnOverlayEnter, OnOverlayExit         when an overlay opens above it, and when that has closed
//   WillDisappear, DidDisappear           an overlay is destroyed before its DidDisappear
//
// What a hook asks of the scene manager happens when the running change is over. Only DidAppear, OnOverlayEnter and
// OnOverlayExit may wait for that; in the other hooks the wait fails.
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
  Ref<Visual> CanvasBackgroundImage;  // an overlay's scrim

  virtual int SortingOrderRequiredSpace() const { return 1; }  // the sorting orders it occupies
  virtual Task<> DidPause() { return Ready(); }                // the window was hidden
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

  // The result of the screen that was popped to return here; null unless it is a T.
  template <class T>
  std::shared_ptr<T> TryGetSceneDataResult() const {
    return std::dynamic_pointer_cast<T>(sceneDataResult_);
  }
  // The same of the overlay that was closed last.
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

// A screen that is opened with a T.
template <std::derived_from<ISceneData> T>
class BaseSceneOf : public BaseScene {
protected:
  T& SceneData() const { return dynamic_cast<T&>(*Data()); }
};

}
