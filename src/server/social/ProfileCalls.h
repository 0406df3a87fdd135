#pragma once

namespace Server {

class Registry;

// Registers the calls that create, change and read profiles, and the one that buys avatars.
void RegisterProfiles(Registry&);

}
