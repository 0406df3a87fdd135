#include "mirel/games/rungle/RungleGame.h"

#include "mirel/games/rungle/RungleService.h"

namespace Mirel::Rungle {

Play::Game RungleGame() { return {.Type = Wire::PuzzleType::Rungle, .AddServices = Play::AddServices<RungleService>}; }

}
