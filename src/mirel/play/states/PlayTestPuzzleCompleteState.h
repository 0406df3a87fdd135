#pragma once
#include "mirel/play/states/BaseGameplayState.h"

namespace Mirel::Play {

// Replaces the completion screen after a play-test puzzle.
class PlayTestPuzzleCompleteState : public BaseGameplayState {
public:
  void Init() override;

private:
  void GoToNextPuzzle();
  void GoToHome();
};

}
