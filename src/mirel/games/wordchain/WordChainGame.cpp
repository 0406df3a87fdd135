/*
 * Gathers what the shared play code needs to run this game into one value: the puzzle type,
 * services, scene, tutorials, result board and sharing text. The scene template is registered
 * under whatever name the caller passes.
 */
#include "mirel/games/wordchain/WordChainGame.h"

#include "mirel/games/wordchain/WordChainPuzzleScene.h"
#include "mirel/games/wordchain/WordChainService.h"
#include "pelto/scene/DefineScene.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::WordChain {

Play::Game WordChainGame() {
  return {
      .Type = PuzzleType::WordChain,
      .AddServices = Play::AddServices<WordChainService>,
      .SceneName = "WordChainPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, WordChainPuzzleSceneTemplate); },
      .Tutorials = WordChainTutorials,
      .BuildBoard = BuildBoard,
      .ShareTitle = TextKey::game_mode_wordchain_title,
      .ShareLines = ShareLines,
  };
}

}
