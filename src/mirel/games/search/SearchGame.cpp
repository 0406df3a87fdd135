/*
 * Gathers what the app needs to run a Search into one Play::Game value: the service, the scene and
 * the callbacks for tutorials, completion and sharing. The scene's template is handed over only
 * when DefineScene is called.
 */
#include "mirel/games/search/SearchGame.h"

#include "mirel/games/search/SearchPuzzleScene.h"
#include "mirel/games/search/SearchService.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Search {

Play::Game SearchGame() {
  return {
      .Type = PuzzleType::Search,
      .AddServices = Play::AddServices<SearchService>,
      .SceneName = "SearchPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, SearchPuzzleSceneTemplate); },
      .Tutorials = SearchTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
  };
}

}
