/*
 * Removes itself after the given seconds; then_ can still be read after PopState, because Drop
 * keeps the state until the next frame.
 */
#include "mirel/play/states/WaitState.h"

#include "mirel/play/scene/BasePuzzleScene.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Play {

void WaitState::Init() {
  Sequence(*this).Wait(seconds_).Call([this] {
    States().PopState();
    if (then_) then_();
  });
}

}
