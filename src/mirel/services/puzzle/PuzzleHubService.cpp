#include "mirel/services/puzzle/PuzzleHubService.h"

namespace Mirel::Puzzle {

void PuzzleHubService::SetupPuzzleServices() {
  for (auto* service : registered_) PuzzleServices[service->Type] = service;
}

}
