#pragma once

namespace Server {

class Registry;

// Keeps the events that the game reports.
void RegisterAnalytics(Registry&);

}
