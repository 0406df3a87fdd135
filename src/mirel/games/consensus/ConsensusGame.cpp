/*
 * Gathers what the program needs to run Consensus in one record: its services, its scene, and the
 * functions for its tutorial, result board, shared text and survey offer. They are handed over
 * here, not called.
 */
#include "mirel/games/consensus/ConsensusGame.h"

#include "mirel/games/consensus/ConsensusPuzzleScene.h"
#include "mirel/games/consensus/ConsensusService.h"
#include "mirel/games/consensus/ConsensusSurveyService.h"
#include "mirel/games/consensus/ConsensusSurveyTooltipController.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Consensus {

Play::Game ConsensusGame() {
  return {
      .Type = PuzzleType::Consensus,
      .AddServices = Play::AddServices<ConsensusService, ConsensusSurveyService>,
      .SceneName = "ConsensusPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, ConsensusPuzzleSceneTemplate); },
      .Tutorials = ConsensusTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
      .AddOffer = TryShowSurvey,
  };
}

}
