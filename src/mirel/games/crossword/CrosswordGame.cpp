/*
 * Describes the regular and the mini crossword as Play::Game records. The mini game starts as a
 * copy of the regular one, so the scene, the board and the share lines are common to both, and a
 * change to those reaches both games.
 */
#include "mirel/games/crossword/CrosswordGame.h"

#include "mirel/games/crossword/CrosswordPuzzleScene.h"
#include "mirel/games/crossword/CrosswordService.h"
#include "pelto/scene/DefineScene.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Crossword {

Play::Game CrosswordGame() {
  return {
      .Type = PuzzleType::RegularCrossword,
      .AddServices = Play::AddServices<CrosswordTraditionalService>,
      .SceneName = "CrosswordPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, CrosswordPuzzleSceneTemplate); },
      .Tutorials = CrosswordTutorials,
      .BuildBoard = BuildBoard,
      .ShareTitle = TextKey::game_mode_crossword_traditional,
      .ShareLines = ShareLines,
  };
}

Play::Game MiniGame() {
  auto game = CrosswordGame();
  game.Type = PuzzleType::MiniCrossword;
  game.AddServices = Play::AddServices<CrosswordMiniService>;
  game.Tutorials = MiniTutorials;
  // Without this line the copy would keep the title of the regular crossword.
  game.ShareTitle = {};
  return game;
}

}
