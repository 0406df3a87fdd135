#pragma once
#include "server/store/Player.h"

namespace Server {

class Registry;
struct Call;

// A player can redeem only one invitation. The friend who sent it gets coins.
void RegisterInvites(Registry&);

// A guest with a profile and the friend who sent the invitation follow each other. Does nothing if there was none.
void BefriendHost(const Call&, const Player& guest);

}
