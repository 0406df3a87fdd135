/*
 * Joins a scene with the interface that its parts use to reach services and open other screens. It
 * also filters the back key, runs the callback that a closed dialog leaves behind, and frees
 * unused assets once the screen has gone.
 */
#pragma once
#include "mirel/widgets/routes/LegacyModalSceneData.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "platform/assets/Assets.h"

namespace Mirel {

// The back key does nothing unless the screen overrides that.
template <std::derived_from<ISceneData> T>
class MirelBaseScene : public BaseSceneOf<T>, public IGenericSceneManager {
public:
  using BaseSceneOf<T>::GetManager;
  using BaseSceneOf<T>::GetService;
  IApplication& GetApplication() final { return *this->Application; }

  // Final, so that a screen can't bypass the switch; it overrides PerformNativeBackClick instead.
  void OnBackClick() final {
    if (NativeBackIsEnabled) PerformNativeBackClick();
  }

protected:
  virtual void PerformNativeBackClick() {}
  virtual Task<> OnDidDisappear() { return Ready(); }

  // A screen that overrides this function must call RunCloseModalCallback itself.
  Task<> OnOverlayExit() override {
    RunCloseModalCallback();
    return Ready();
  }
  void RunCloseModalCallback() {
    auto answer = this->template TryGetOverlaySceneDataResult<LegacyModalSceneDataResult>();
    // An overlay may leave no such answer, or one without a callback.
    if (answer && answer->CloseModalCallback) answer->CloseModalCallback();
  }

private:
  BaseScene& Self() final { return *this; }
  Task<> DidDisappear() final {
    // Awaited first, so that assets the screen lets go of here can be released too.
    co_await OnDidDisappear();
    Assets::Current().ReleaseUnused();
  }
};

}
