/*
 * Adapts the general puzzle service to this game by overriding the steps that depend on its data:
 * reading the model, applying the settings, building the request for a completed play and working
 * out the win from such a play.
 */
#pragma once
#include "mirel/games/consensus/ConsensusPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"
#include "wire/puzzle/Consensus.h"

namespace Mirel::Consensus {

class ConsensusService : public Puzzle::BasePuzzleService<ConsensusPuzzle, Wire::PlayerConsensusPlayResult,
                                                          Wire::PlayerConsensusPlayRequest> {
public:
  explicit ConsensusService(const ServiceUtils&);

protected:
  void ToDomain(const Wire::ConsensusModel&, ConsensusPuzzle&) const override;
  void InitializePuzzleDomain(ConsensusPuzzle&) override;
  Wire::PlayerConsensusPlayRequest PrepareCompleteRequestData(const ConsensusPuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;
};

using ConsensusResult = ConsensusService::Result;

}
