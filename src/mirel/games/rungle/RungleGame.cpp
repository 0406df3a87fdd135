/*
 * Describes Rungle to the shared play code in one record, which names its service and its scene
 * and holds the functions for the tutorial, the result page and the shared text.
 */
#include "mirel/games/rungle/RungleGame.h"

#include "mirel/games/rungle/RunglePuzzleScene.h"
#include "mirel/games/rungle/RungleService.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Rungle {

Play::Game RungleGame() {
  return {
      .Type = PuzzleType::Rungle,
      .AddServices = Play::AddServices<RungleService>,
      .SceneName = "RunglePuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, RunglePuzzleSceneTemplate); },
      .Tutorials = RungleTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
  };
}

}
