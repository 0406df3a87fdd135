/*
 * Fills in the table that describes this puzzle to the app: its service, its scene, and the
 * functions for the tutorial, the result board and the shared text.
 */
#include "mirel/games/password/PasswordGame.h"

#include "mirel/games/password/PasswordPuzzleScene.h"
#include "mirel/games/password/PasswordService.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Password {

Play::Game PasswordGame() {
  return {
      .Type = PuzzleType::Password,
      .AddServices = Play::AddServices<PasswordService>,
      .SceneName = "PasswordPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, PasswordPuzzleSceneTemplate); },
      .Tutorials = PasswordTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
  };
}

}
