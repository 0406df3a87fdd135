/*
 * Finds a game's service by its puzzle type, once SetupPuzzleServices has filled the map.
 */
#pragma once
#include <map>

#include "mirel/puzzle/PuzzleService.h"

namespace Mirel::Puzzle {

// Knows the service of every game.
class PuzzleHubService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void SetupPuzzleServices();
  // Throws std::out_of_range for a type that has not been added.
  PuzzleService& ServiceOf(Wire::PuzzleType game) const { return *Services.at(game); }

private:
  template <class... Games>
  void Add() {
    for (auto* game : std::initializer_list<PuzzleService*>{&GetService<Games>()...}) Services[game->Type] = game;
  }

  std::map<Wire::PuzzleType, PuzzleService*> Services;
};

}
