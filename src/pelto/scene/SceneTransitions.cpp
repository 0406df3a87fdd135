#include "pelto/scene/SceneTransitions.h"

#include "pelto/ui/Builder.h"
#include "pelto/ui/RaycastTarget.h"
#include "platform/frame/Engine.h"
#include "platform/log/Log.h"
#include "platform/scene/Canvas.h"

namespace Pelto {

namespace {

// Above everything but alerts, which a screen may need an answer to before it can appear.
constexpr int BlockerOrder = 3000;

}

void SceneTransitions::Created() {
  auto blocker = Builder(Owner()).Child("InputBlocker");
  inputBlocker_ = blocker.Here;
  inputBlocker_->SetActive(false);
  blocker.Add<Canvas>(BlockerOrder);
  blocker.Filling("Surface").Add<RaycastTarget>();
}

Task<SceneTransitions::Turn> SceneTransitions::TryStart(bool canWait) {
  if (transitioning_ && !canWait) {
    Log::Info("{}", Refusal);
    co_return nullptr;
  }
  if (transitioning_ || !waiting_.empty()) co_await waiting_.emplace_back().Wait();
  transitioning_ = true;
  inputBlocker_->SetActive(true);
  co_return Turn(this, {shared_from_this()});
}

void SceneTransitions::EndTransitioning() {
  transitioning_ = false;
  if (Gone()) return;
  inputBlocker_->SetActive(false);
  // Not before the hook that follows the change has begun.
  if (!waiting_.empty())
    Engine::Current().Waits.Post([self = Ref(*this)] {
      if (self) self->NextTurn();
    });
}

void SceneTransitions::NextTurn() {
  while (!transitioning_ && !waiting_.empty()) {
    auto next = waiting_.front();
    waiting_.pop_front();
    next.Complete();
  }
}

}
