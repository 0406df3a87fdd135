#include "mirel/app/Scenes.h"

#include "mirel/screens/consent/Register.h"
#include "mirel/screens/home/Register.h"
#include "mirel/screens/launch/Register.h"

namespace Mirel {

void RegisterAllScenes() {
  Consent::RegisterScenes();
  Home::RegisterScenes();
  Launch::RegisterScenes();
}

}
