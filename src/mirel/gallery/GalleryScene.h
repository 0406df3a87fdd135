/*
 * Defines a scene that starts its fade when it appears and reports itself ready without waiting
 * for the fade to end.
 */
#pragma once
#include "mirel/app/SceneFadeVfx.h"
#include "pelto/scene/BaseScene.h"

namespace Mirel {

// Stands where the game's home will be.
struct GallerySceneData : ISceneData {
  std::string SceneName() const override { return "Gallery"; }
};
class GalleryScene : public BaseSceneOf<GallerySceneData> {
public:
  Ref<SceneFadeVfx> Fade;

protected:
  Task<> DidAppear() override {
    Fade->Enter().Detach();
    return Ready();
  }
};

}
