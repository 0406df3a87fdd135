#pragma once

namespace Server {

class Registry;

// Registers the calls for invitations. A player can redeem only one. The friend who sent it gets coins.
void RegisterInvites(Registry&);

}
