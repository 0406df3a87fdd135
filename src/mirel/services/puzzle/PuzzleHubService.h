#pragma once
#include <map>

#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Puzzle {

// Knows the service of every game.
class PuzzleHubService : public BaseService, public IBootable {
public:
  PuzzleHubService(const ServiceUtils& utils, std::vector<PuzzleService*> services)
      : BaseService(utils), registered_(std::move(services)) {}

  void SetupPuzzleServices();
  PuzzleService& ServiceOf(Wire::PuzzleType game) const { return *PuzzleServices.at(game); }

private:
  std::vector<PuzzleService*> registered_;
  std::map<Wire::PuzzleType, PuzzleService*> PuzzleServices;
};

}
