#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/services/values/EventValues.h"
#include "platform/task/Task.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Flame {

// Shares for how many days the flame has been burning. The loading overlay is shown while the link is made.
Task<> ShareFlame(IGenericSceneManager* screen, int streak, Analytics::ShareOrigin);

}
