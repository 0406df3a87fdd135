/*
 * Makes the settings page available as a scene named "Settings".
 */
#include "mirel/screens/settings/Register.h"

#include "mirel/screens/settings/SettingsScene.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Settings {

void RegisterScenes() { DefineScene("Settings", SettingsSceneTemplate); }

}
