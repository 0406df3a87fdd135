/*
 * Changes the stack of gameplay states and tells listeners the name of the state that comes out on
 * top. Pushing, swapping and clearing end in Push, while both ways back end in ResumeTop. States
 * leave through Drop, which also schedules the inputs that waited for a busy state to end.
 */
#include "mirel/play/states/StateMachineManager.h"

#include <boost/core/demangle.hpp>

#include "mirel/play/scene/BasePuzzleScene.h"
#include "platform/frame/Engine.h"
#include "platform/object/Guarded.h"

namespace Mirel::Play {

static std::string NameOf(const BaseGameplayState& state) {
  // "Mirel::Play::WaitState" becomes "WaitState". Without a colon, npos + 1 wraps round to 0 and
  // the whole name is kept.
  auto name = boost::core::demangle(typeid(state).name());
  return name.substr(name.rfind(':') + 1);
}

void StateMachineManager::Push(std::shared_ptr<BaseGameplayState> state) {
  state->scene_ = scene_;
  stack_.push_back(state);
  OnStateChanged.Emit(NameOf(*state));
  if (state->IsFinishedState()) GameFinished.Emit();
  // Init comes last because it may itself change the stack, and needs the scene and its own place
  // on top.
  state->Init();
}

void StateMachineManager::Replace(std::size_t count, std::shared_ptr<BaseGameplayState> state) {
  for (; count > 0 && !stack_.empty(); count--) Drop();
  Push(std::move(state));
}

void StateMachineManager::PopState() {
  if (stack_.size() < 2) throw std::logic_error("There is no state to return to.");
  Drop();
  ResumeTop();
}

void StateMachineManager::PopTo(bool (*isWanted)(BaseGameplayState&)) {
  while (!stack_.empty() && !isWanted(*stack_.back())) Drop();
  if (stack_.empty()) throw std::logic_error("O estado requisitado não está presente na pilha");
  ResumeTop();
}

// The state is kept until the next frame, because its own function has often called this one. Waiting inputs are
// entered then too, because only then is the next state known.
void StateMachineManager::Drop() {
  stack_.back()->Leave();
  Engine::Current().Waits.Post([keptAlive = stack_.back(), scene = Ref(scene_)] {
    if (scene) scene->States.EnterWaitingInputs();
  });
  stack_.pop_back();
}

void StateMachineManager::EnterWaitingInputs() {
  while (!waiting_.empty() && !CurrentState<BusyState>()) {
    auto enter = std::move(waiting_.front());
    waiting_.pop_front();
    // While this is set, IsBusy disregards the rest of the queue, so an input sent by the running
    // one is entered at once unless a BusyState is on top.
    entersWaiting_ = true;
    Guarded("An input failed", enter);
    entersWaiting_ = false;
  }
}

void StateMachineManager::ResumeTop() {
  auto top = stack_.back();
  OnStateChanged.Emit(NameOf(*top));
  top->Resume();
}

}
