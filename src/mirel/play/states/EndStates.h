#pragma once
#include "mirel/play/states/BaseGameplayState.h"
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Play {

// The completion is sent during the closing animation. The completion screen opens when the server has accepted it.
class PuzzleFinishedState : public BaseGameplayState {
public:
  void Init() override;
  bool IsFinishedState() const override { return true; }

private:
  Task<> Finish();
  Task<Puzzle::CompleteResponse> CompletePuzzle();
  Task<Puzzle::CompleteResponse> AwaitCompletion();

  std::optional<Task<Puzzle::CompleteResponse>> request_;
  bool awaited_ = false;
};

}
