/*
 * Defines the consent screen as an overlay under the name "Consent".
 */
#include "mirel/screens/consent/Register.h"

#include "mirel/screens/consent/ConsentScene.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Consent {

void RegisterScenes() { DefineOverlay("Consent", ConsentSceneTemplate); }

}
