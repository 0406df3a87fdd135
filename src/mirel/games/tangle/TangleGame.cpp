/*
 * Gathers what the common play code needs for this game in one record: its type, service, scene,
 * tutorials and the functions of its completion screen, which are called through it.
 */
#include "mirel/games/tangle/TangleGame.h"

#include "mirel/games/tangle/TanglePuzzleScene.h"
#include "mirel/games/tangle/TangleService.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Tangle {

Play::Game TangleGame() {
  return {
      .Type = PuzzleType::Tangle,
      .AddServices = Play::AddServices<TangleService>,
      .SceneName = "TanglePuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, TanglePuzzleSceneTemplate); },
      .Tutorials = TangleTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
      .BonusOf = BonusOf,
  };
}

}
