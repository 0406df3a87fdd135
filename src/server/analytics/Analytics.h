#pragma once

namespace Server {

class Registry;

// Registers the call that stores the game's events.
void RegisterAnalytics(Registry&);

}
