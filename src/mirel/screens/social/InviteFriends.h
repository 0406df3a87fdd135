#pragma once
#include "mirel/services/Mirel.h"
#include "platform/task/Task.h"

namespace Mirel {
class IGenericSceneManager;
}

namespace Mirel::Social {

// Shares an invitation with the player's name and code. The own profile is fetched first if need be.
Task<> InviteFriends(IGenericSceneManager* screen);

}
