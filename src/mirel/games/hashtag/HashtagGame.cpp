/*
 * Gathers what the shared play code needs to run a Hashtag into one record: its type, services,
 * scene, tutorials and the two functions for the completion screen.
 */
#include "mirel/games/hashtag/HashtagGame.h"

#include "mirel/games/hashtag/HashtagPuzzleScene.h"
#include "mirel/games/hashtag/HashtagService.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Hashtag {

Play::Game HashtagGame() {
  return {
      .Type = PuzzleType::Hashtag,
      .AddServices = Play::AddServices<HashtagService>,
      .SceneName = "HashtagPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, HashtagPuzzleSceneTemplate); },
      .Tutorials = HashtagTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
  };
}

}
