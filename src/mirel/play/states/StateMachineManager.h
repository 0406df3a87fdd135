#pragma once
#include <array>
#include <bit>
#include <deque>
#include <memory>
#include <vector>

#include "mirel/play/states/BaseGameplayState.h"
#include "platform/object/Signal.h"

namespace Mirel::Play {

// Sends every input to the state on top of the stack. A state's Init is called when it is pushed, and its Resume when
// it is on top again. Nothing is called when it is removed.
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

  // Returns null if the state on top isn't a State.
  template <class State = BaseGameplayState>
  std::shared_ptr<State> CurrentState() const {
    return stack_.empty() ? nullptr : std::dynamic_pointer_cast<State>(stack_.back());
  }
  // While a BusyState is on top, inputs wait for the next state. An input that this state lacks is dropped.
  template <class State, class Result, class... Params, class... Args>
  void Send(Result (State::*input)(Params...), Args&&... args) {
    if (!IsBusy()) return Enter(input, std::forward<Args>(args)...);
    bool isImpatient = waiting_.empty() && sizeof...(Params) == 0 && lastInput_ == std::bit_cast<InputId>(input);
    if (!isImpatient) waiting_.push_back([=, this] { Enter(input, args...); });
  }
  // For keys that mean something else in each state. The function looks at the state and sends the input.
  void SendInTurn(std::function<void()> send) { IsBusy() ? waiting_.push_back(std::move(send)) : send(); }
  void ForgetWaitingInputs() { waiting_.clear(); }
  // For buttons and signals: `button.SetClick(States.Sender(&Input::EraseTile))`.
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

  Signal<> GameFinished;                      // emitted before the finishing state's Init
  Signal<const std::string&> OnStateChanged;  // with the class name of the new top state

private:
  using InputId = std::array<std::byte, sizeof(void (BaseGameplayState::*)())>;

  template <class State, class Result, class... Params, class... Args>
  void Enter(Result (State::*input)(Params...), Args&&... args) {
    auto state = CurrentState<State>();
    if (!state) return;
    lastInput_ = std::bit_cast<InputId>(input);
    void(std::invoke(input, *state, std::forward<Args>(args)...));
  }
  bool IsBusy() const { return (!waiting_.empty() && !entersWaiting_) || CurrentState<BusyState>(); }
  void EnterWaitingInputs();

  void Push(std::shared_ptr<BaseGameplayState>);
  void Replace(std::size_t count, std::shared_ptr<BaseGameplayState>);
  void PopTo(bool (*isWanted)(BaseGameplayState&));
  void Drop();
  void ResumeTop();

  BasePuzzleScene& scene_;
  std::vector<std::shared_ptr<BaseGameplayState>> stack_;
  std::deque<std::function<void()>> waiting_;
  bool entersWaiting_ = false;
  InputId lastInput_{};  // if the same button is pressed again while the board is busy, that is ignored
};

}
