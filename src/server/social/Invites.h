#pragma once

namespace Server {

class Registry;

// A player redeems one invitation at most. It puts coins into the wallet of the friend who sent it.
void RegisterInvites(Registry&);

}
