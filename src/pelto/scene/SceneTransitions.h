#pragma once
#include <deque>
#include <functional>
#include <memory>
#include <optional>
#include <set>

#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

// When a lifecycle hook runs.
enum class HookPhase { DuringChange, AfterChange };

// Lets the scenes change one at a time. No touch reaches any of them while a change lasts.
//
// A request that comes during a change is refused, unless it comes from a lifecycle hook: that one waits its turn. The
// routines that a hook starts count as the hook, until the hook and the change that ran at its end are both over.
class SceneTransitions : public Component {
public:
  static constexpr const char* Refusal = "Transição entre cenas acontecendo simultaneamente";

  struct End {
    std::shared_ptr<Object> Memory;
    void operator()(SceneTransitions* all) const { all->EndTransitioning(); }
  };
  // Held as long as the change lasts.
  using Turn = std::unique_ptr<SceneTransitions, End>;

  // Null if refused. Fails if a hook of the running change waits for it, since neither could ever end.
  Task<Turn> TryStart();
  Task<> RunHook(std::function<Task<>()> hook, HookPhase);
  // For a program that is about to restart: no change starts or goes on, and no hook is called any more.
  void Halt();

  bool Transitioning() const { return transitioning_; }

protected:
  void Created() override;

private:
  class RunningHook;

  Task<> FailIfDeadlocked(Completion<> request);
  void EndTransitioning();
  void NextTurn();
  void UpdateBlocker();
  bool Busy() const { return transitioning_ || halted_ || !waiting_.empty(); }

  Ref<Node> inputBlocker_;
  std::deque<Completion<>> waiting_;
  bool transitioning_ = false, halted_ = false;

  int lastOrigin_ = 0;
  std::set<int> runningHooks_, hooksEndedInChange_;  // by TaskOrigin
  std::optional<Task<>> hookOfChange_;               // the one that the running change waits for
};

}
