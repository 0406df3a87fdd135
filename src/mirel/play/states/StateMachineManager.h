#pragma once
#include <memory>
#include <vector>

#include "mirel/play/states/BaseGameplayState.h"
#include "platform/object/Signal.h"

namespace Mirel::Play {

// The stack of states of one puzzle screen. Every input goes to the state on top, and to no other.
//
// A state is made from the screen and further arguments: `States.PushState<ConfirmPowerUpState>(sink, reveal)`. It
// hears Init when it comes and Resume when it is on top again. It hears nothing when it goes.
class StateMachineManager : public IGameplayInputListener {
public:
  explicit StateMachineManager(BasePuzzleScene& scene) : scene_(scene) {}

  template <class State, class... Args>
  void PushState(Args&&... args) {
    Push(std::make_shared<State>(std::forward<Args>(args)...));
  }
  template <class State, class... Args>
  void SwapState(Args&&... args) {
    Replace(1, std::make_shared<State>(std::forward<Args>(args)...));
  }
  template <class State, class... Args>
  void ClearStack(Args&&... args) {
    Replace(stack_.size(), std::make_shared<State>(std::forward<Args>(args)...));
  }
  void PopState();
  template <class State>
  void PopTo() {
    PopTo([](BaseGameplayState& state) { return dynamic_cast<State*>(&state) != nullptr; });
  }

  // The state on top, if it is a State.
  template <class State = BaseGameplayState>
  std::shared_ptr<State> CurrentState() const {
    return stack_.empty() ? nullptr : std::dynamic_pointer_cast<State>(stack_.back());
  }
  // An input of the game's own. It is dropped unless the state on top is one that has it.
  template <class State, class Result, class... Params, class... Args>
  void Send(Result (State::*input)(Params...), Args&&... args) {
    if (auto state = CurrentState<State>()) void(std::invoke(input, *state, std::forward<Args>(args)...));
  }
  // The same as a function, for buttons and signals: `button.SetClick(States.Sender(&Input::EraseTile))`.
  template <class State, class Result, class... Params>
  auto Sender(Result (State::*input)(Params...)) {
    return [this, input](Params... args) { Send(input, std::forward<Params>(args)...); };
  }

  void OnBackRequested() override { Send(&BaseGameplayState::OnBackRequested); }
  void OnClickSettings() override { Send(&BaseGameplayState::OnClickSettings); }
  void OnClickTutorial() override { Send(&BaseGameplayState::OnClickTutorial); }
  void OnClickGiveUp() override { Send(&BaseGameplayState::OnClickGiveUp); }
  void OnClickWallet() override { Send(&BaseGameplayState::OnClickWallet); }
  void OnConfirmGiveUp() override { Send(&BaseGameplayState::OnConfirmGiveUp); }
  void OnOpenDropdown(DropdownType type) override { Send(&BaseGameplayState::OnOpenDropdown, type); }
  void OnCloseDropdown() override { Send(&BaseGameplayState::OnCloseDropdown); }
  void OnGameplayNagClick(StartAd ad, AdClosed then) override {
    Send(&BaseGameplayState::OnGameplayNagClick, ad, then);
  }
  void OnClickReportPuzzle() override { Send(&BaseGameplayState::OnClickReportPuzzle); }
  void OnDebugWinPuzzle() override { Send(&BaseGameplayState::OnDebugWinPuzzle); }
  void OnDebugLosePuzzle() override { Send(&BaseGameplayState::OnDebugLosePuzzle); }
  void OnDebugShowValidGuess() override { Send(&BaseGameplayState::OnDebugShowValidGuess); }
  void OnDebugAttemptGuess() override { Send(&BaseGameplayState::OnDebugAttemptGuess); }

  Signal<> GameFinished;                      // before the finishing state's Init
  Signal<const std::string&> OnStateChanged;  // with the class name of the new top state

private:
  void Push(std::shared_ptr<BaseGameplayState>);
  void Replace(std::size_t count, std::shared_ptr<BaseGameplayState>);
  void PopTo(bool (*isWanted)(BaseGameplayState&));
  void Drop();
  void ResumeTop();

  BasePuzzleScene& scene_;
  std::vector<std::shared_ptr<BaseGameplayState>> stack_;
};

}
