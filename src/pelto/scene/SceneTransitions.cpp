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
  InputBlocker = blocker.Here;
  InputBlocker->SetActive(false);
  blocker.Add<Canvas>(BlockerOrder);
  blocker.Filling("Surface").Add<RaycastTarget>();
}

Task<SceneTransitions::Turn> SceneTransitions::TryStart(bool canWait) {
  if (Running && !canWait) {
    Log::Info("{}", Refusal);
    co_return nullptr;
  }
  if (Running || !Waiting.empty()) co_await Waiting.emplace_back().Wait();
  Running = true;
  InputBlocker->SetActive(true);
  co_return Turn(this, {shared_from_this()});
}

void SceneTransitions::EndTransitioning() {
  Running = false;
  if (Gone()) return;
  InputBlocker->SetActive(false);
  // Not before the hook that follows the change has begun.
  if (!Waiting.empty())
    Engine::Current().Waits.Post([self = Ref(*this)] {
      if (self) self->NextTurn();
    });
}

void SceneTransitions::NextTurn() {
  while (!Running && !Waiting.empty()) {
    auto next = Waiting.front();
    Waiting.pop_front();
    next.Complete();
  }
}

}
