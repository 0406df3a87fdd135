#include "mirel/games/consensus/ConsensusGame.h"

#include "mirel/games/consensus/ConsensusService.h"
#include "mirel/games/consensus/ConsensusSurveyService.h"

namespace Mirel::Consensus {

Play::Game ConsensusGame() {
  return {.Type = Wire::PuzzleType::Consensus,
          .AddServices = Play::AddServices<ConsensusService, ConsensusSurveyService>};
}

}
