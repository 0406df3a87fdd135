#pragma once
#include "mirel/play/states/BaseGameplayState.h"

namespace Mirel::Play {

// Shows the result of a move for a moment. The callback runs when this state is gone.
class WaitState : public BusyState {
public:
  WaitState(float seconds, std::function<void()> then = {}) : seconds_(seconds), then_(std::move(then)) {}
  void Init() override;

private:
  float seconds_;
  std::function<void()> then_;
};

}
