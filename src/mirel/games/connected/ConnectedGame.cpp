#include "mirel/games/connected/ConnectedGame.h"

#include "mirel/games/connected/ConnectedService.h"

namespace Mirel::Connected {

Play::Game ConnectedGame() {
  return {.Type = Wire::PuzzleType::Connected, .AddServices = Play::AddServices<ConnectedService>};
}

}
