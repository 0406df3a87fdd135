#include "mirel/games/tangle/TangleGame.h"

#include "mirel/games/tangle/TangleService.h"

namespace Mirel::Tangle {

Play::Game TangleGame() { return {.Type = Wire::PuzzleType::Tangle, .AddServices = Play::AddServices<TangleService>}; }

}
