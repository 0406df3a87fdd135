#include "mirel/games/permuto/PermutoGame.h"

#include "mirel/games/permuto/PermutoService.h"

namespace Mirel::Permuto {

Play::Game PermutoGame() {
  return {.Type = Wire::PuzzleType::Permuto, .AddServices = Play::AddServices<PermutoService>};
}

}
