/*
 * Connects the name that `LaunchSceneData` returns with the template of the screen.
 */
#include "mirel/screens/launch/Register.h"

#include "mirel/screens/launch/LaunchScene.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Launch {

void RegisterScenes() { DefineScene("Launch", LaunchSceneTemplate); }

}
