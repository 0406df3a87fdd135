#pragma once
#include "mirel/Mirel.h"
#include "pelto/scene/BaseScene.h"
#include "platform/assets/Assets.h"

namespace Mirel {

// The base of every full screen of the game. A screen that says nothing else ignores the back key.
template <std::derived_from<ISceneData> T>
class MirelBaseScene : public BaseSceneOf<T> {
public:
  bool NativeBackIsEnabled = true;

  void OnBackClick() final {
    if (NativeBackIsEnabled) PerformNativeBackClick();
  }

protected:
  virtual void PerformNativeBackClick() {}
  virtual Task<> OnDidDisappear() { return Ready(); }

private:
  Task<> DidDisappear() final {
    co_await OnDidDisappear();
    Assets::Current().ReleaseUnused();
  }
};

}
