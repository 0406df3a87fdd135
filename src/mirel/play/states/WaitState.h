#pragma once
#include "mirel/play/states/BaseGameplayState.h"

namespace Mirel::Play {

// No input counts for a moment, so that the player sees what a move did. The callback runs when this state is gone.
class WaitState : public BaseGameplayState {
public:
  WaitState(float seconds, std::function<void()> then = {}) : seconds_(seconds), then_(std::move(then)) {}
  void Init() override;

private:
  float seconds_;
  std::function<void()> then_;
};

}
