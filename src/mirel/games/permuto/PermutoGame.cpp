/*
 * Gathers Permuto's type, services, scene, tutorials and result functions in one Play::Game value.
 */
#include "mirel/games/permuto/PermutoGame.h"

#include "mirel/games/permuto/PermutoPuzzleScene.h"
#include "mirel/games/permuto/PermutoService.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Permuto {

Play::Game PermutoGame() {
  // C++ wants designated fields in the order in which Play::Game declares them, so a new one must
  // go in its proper place.
  return {
      .Type = PuzzleType::Permuto,
      .AddServices = Play::AddServices<PermutoService>,
      .SceneName = "PermutoPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, PermutoPuzzleSceneTemplate); },
      .Tutorials = PermutoTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
      .AddCounters = AddCounters,
      .BonusOf = BonusOf,
  };
}

}
