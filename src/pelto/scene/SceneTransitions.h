#pragma once
#include <deque>
#include <functional>
#include <memory>
#include <optional>
#include <set>

#include "pelto/Pelto.h"
#include "platform/object/Component.h"

namespace Pelto {

enum class HookPhase { DuringChange, AfterChange };

// Makes sure that scenes change one at a time, and get no presses meanwhile. A request during a change is refused. One
// from a lifecycle hook, or from a routine that the hook has started, waits instead.
class SceneTransitions : public Component {
public:
  static constexpr const char* Refusal = "Transição entre cenas acontecendo simultaneamente";

  struct End {
    std::shared_ptr<Object> Memory;
    void operator()(SceneTransitions* all) const { all->EndTransitioning(); }
  };
  // Held for as long as the change lasts.
  using Turn = std::unique_ptr<SceneTransitions, End>;

  // Returns null if the change is refused. Fails if a hook of the running change waits for this request.
  Task<Turn> TryStart();
  Task<> RunHook(std::function<Task<>()> hook, HookPhase);
  // Called before a restart. No change starts or goes on afterwards, and no hook is called.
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
  std::set<int> runningHooks_, hooksEndedInChange_;  // their TaskOrigin numbers
  std::optional<Task<>> hookOfChange_;               // the hook that the running change waits for
};

}
