/*
 * Describes the cryptogram to the shared play code as one Play::Game value: its puzzle type,
 * service, scene, tutorials and completion functions. The lambda binds the scene's template to the
 * name it is given.
 */
#include "mirel/games/cryptogram/CryptogramGame.h"

#include "mirel/games/cryptogram/CryptogramPuzzleScene.h"
#include "mirel/games/cryptogram/CryptogramService.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Cryptogram {

Play::Game CryptogramGame() {
  return {
      .Type = PuzzleType::Cryptogram,
      .AddServices = Play::AddServices<CryptogramService>,
      .SceneName = "CryptogramPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, CryptogramPuzzleSceneTemplate); },
      .Tutorials = CryptogramTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
  };
}

}
