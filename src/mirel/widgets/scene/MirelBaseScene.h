#pragma once
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "platform/assets/Assets.h"

namespace Mirel {

// The base of every full screen of the game. A screen that says nothing else ignores the back key.
template <std::derived_from<ISceneData> T>
class MirelBaseScene : public BaseSceneOf<T>, public IGenericSceneManager {
public:
  using BaseSceneOf<T>::GetManager;
  using BaseSceneOf<T>::GetService;

  void OnBackClick() final {
    if (NativeBackIsEnabled) PerformNativeBackClick();
  }

protected:
  virtual void PerformNativeBackClick() {}
  virtual Task<> OnDidDisappear() { return Ready(); }

private:
  BaseScene& Self() final { return *this; }
  Task<> DidDisappear() final {
    co_await OnDidDisappear();
    Assets::Current().ReleaseUnused();
  }
};

}
