/*
 * Describes this game to the shared play code as one record: its type, service and scene, and the
 * functions that supply tutorials, the result board and the lines to share.
 */
#include "mirel/games/connected/ConnectedGame.h"

#include "mirel/games/connected/ConnectedPuzzleScene.h"
#include "mirel/games/connected/ConnectedService.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Connected {

Play::Game ConnectedGame() {
  return {
      .Type = PuzzleType::Connected,
      .AddServices = Play::AddServices<ConnectedService>,
      .SceneName = "ConnectedPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, ConnectedPuzzleSceneTemplate); },
      .Tutorials = ConnectedTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
  };
}

}
