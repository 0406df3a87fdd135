/*
 * Tells whether the engine knows a scene with the shop's name, which is read from a temporary
 * ShopSceneData.
 */
#include "mirel/widgets/routes/ShopSceneData.h"

#include "platform/frame/Engine.h"

namespace Mirel {

bool ShopSceneData::Exists() { return Engine::Current().Scenes.Knows(ShopSceneData().SceneName()); }

}
