#pragma once
#include "pelto/scene/BaseScene.h"

namespace Pelto {

// An overlay that can be waited for: `auto answer = co_await dialog->WaitForExit();`
template <std::derived_from<ISceneData> TSceneData,
          std::derived_from<ISceneDataResult> TSceneDataResult = ISceneDataResult>
class BaseOverlayScene : public BaseSceneOf<TSceneData> {
public:
  Task<std::shared_ptr<TSceneDataResult>> WaitForExit() const { return exit_.Wait(); }

protected:
  std::shared_ptr<TSceneDataResult> SceneResult;  // returned by WaitForExit; null if nothing was chosen

private:
  void Closed() final { exit_.Complete(SceneResult); }

  Completion<std::shared_ptr<TSceneDataResult>> exit_;
};

}
