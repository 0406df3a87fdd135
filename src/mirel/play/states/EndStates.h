#pragma once
#include "mirel/play/states/BaseGameplayState.h"
#include "mirel/services/puzzle/PuzzleService.h"

namespace Mirel::Play {

// The puzzle is won, lost or given up. The completion is sent while the end is played, and again until the server takes
// it; only then does the completion screen come. No input counts any more.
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
