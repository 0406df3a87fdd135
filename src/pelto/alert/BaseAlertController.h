#pragma once
#include <functional>

#include "pelto/app/BackManager.h"
#include "pelto/app/IApplication.h"

namespace Platform {
class Canvas;
}

namespace Pelto {

// A small dialog above all screens and overlays. It has its own canvas.
class BaseAlertController : public Component, public IBackListener {
public:
  using BackCallback = std::function<void(BaseAlertController&)>;

  Task<> Show();
  Task<> HideAndDestroy();

  // Called when the back key is tapped while the alert is shown. Without a callback, the alert closes.
  void OnBackClick() override;
  bool IsAboveScreens() const override { return true; }

protected:
  virtual Task<> InnerShow() = 0;
  virtual Task<> Hide() = 0;

  template <class T>
  T& GetService() const {
    return application_->GetService<T>();
  }
  template <class T>
  T& GetManager() const {
    return application_->GetManager<T>();
  }

  Ref<Platform::Canvas> Canvas;

private:
  friend class AlertManager;
  Task<> StartHide();

  IApplication* application_ = nullptr;
  Ref<Pelto::BackManager> backManager_;
  BackCallback onBack_;
  bool hidden_ = false;
};

}
