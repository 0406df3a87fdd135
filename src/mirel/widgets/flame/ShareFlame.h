/*
 * Declares the coroutine that shares a streak; callers may await or detach it.
 */
#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/services/values/EventValues.h"
#include "platform/task/Task.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Flame {

Task<> ShareFlame(IGenericSceneManager* screen, int streak, Analytics::ShareOrigin);

}
