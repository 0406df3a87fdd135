#pragma once

namespace Server {

class Registry;

// The five endpoints of each game, the statistics of a day's puzzle, and reports.
void RegisterPuzzles(Registry&);

}
