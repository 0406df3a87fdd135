/*
 * Describes the secret word game to the shared play code: its services, its scene, its tutorials
 * and the functions that fill the result page and the shared text.
 */
#include "mirel/games/secretword/SecretWordGame.h"

#include "mirel/games/secretword/SecretWordPuzzleScene.h"
#include "mirel/games/secretword/SecretWordService.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::SecretWord {

Play::Game SecretWordGame() {
  return {
      .Type = PuzzleType::SecretWord,
      .AddServices = Play::AddServices<SecretWordService>,
      .SceneName = "SecretWordPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, SecretWordPuzzleSceneTemplate); },
      .Tutorials = SecretWordTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
  };
}

}
