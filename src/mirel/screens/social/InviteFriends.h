#pragma once
#include "mirel/services/Mirel.h"
#include "platform/task/Task.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Social {

// Shares an invitation with the player's name and code. If necessary, it first fetches the player's profile.
Task<> InviteFriends(IGenericSceneManager* screen);

}
