#include "mirel/games/search/SearchGame.h"

#include "mirel/games/search/SearchService.h"

namespace Mirel::Search {

Play::Game SearchGame() { return {.Type = Wire::PuzzleType::Search, .AddServices = Play::AddServices<SearchService>}; }

}
