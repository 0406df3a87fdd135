#pragma once

namespace Server {

class Registry;

// Registers the five endpoints of each game, the statistics of a day's puzzle, and reports.
void RegisterPuzzles(Registry&);

}
