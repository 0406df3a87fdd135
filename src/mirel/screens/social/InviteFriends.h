#pragma once
#include "mirel/services/Mirel.h"
#include "platform/task/Task.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Social {

// If necessary, this first fetches the player's profile.
Task<> InviteFriends(IGenericSceneManager* screen);

}
