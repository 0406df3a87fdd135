/*
 * Binds the shared puzzle service to Connected by overriding its steps: the wire model becomes a
 * board, the limits are set, the attempts are packed for sending, and a result gets its puzzle and
 * outcome.
 */
#pragma once
#include "mirel/games/connected/ConnectedPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"

namespace Mirel::Connected {

class ConnectedService : public Puzzle::BasePuzzleService<ConnectedPuzzle, Wire::PlayerConnectedPlayResult> {
public:
  explicit ConnectedService(const ServiceUtils&);

protected:
  void ToDomain(const Wire::ConnectedModel& model, ConnectedPuzzle& puzzle) const override { puzzle.SetBoard(model); }
  void InitializePuzzleDomain(ConnectedPuzzle&) override;
  Wire::PlayerConnectedPlay PrepareCompleteRequestData(const ConnectedPuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;
};

using ConnectedResult = ConnectedService::Result;

}
