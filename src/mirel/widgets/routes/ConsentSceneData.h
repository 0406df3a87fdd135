/*
 * Gives the consent screen its name and its scene type, an overlay without further data.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/scene/BaseOverlayScene.h"

namespace Mirel {

struct ConsentSceneData : ISceneData {
  std::string SceneName() const override { return "Consent"; }
  struct Scene;
};
struct ConsentSceneData::Scene : BaseOverlayScene<ConsentSceneData> {};

}
