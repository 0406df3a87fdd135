#pragma once
#include "mirel/play/states/BaseGameplayState.h"

namespace Mirel::Play {

// Follows a play-test puzzle in place of the completion screen: offers the next one, or goes home after the last.
class PlayTestPuzzleCompleteState : public BaseGameplayState {
public:
  void Init() override;

private:
  void GoToNextPuzzle();
  void GoToHome();
};

}
