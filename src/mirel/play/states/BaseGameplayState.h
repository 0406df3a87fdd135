#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/widgets/header/IGameplayInputListener.h"
#include "platform/object/Ref.h"

namespace Mirel::Play {

class BasePuzzleScene;
class StateMachineManager;

// A state ignores every input that it doesn't override. Before it pops itself, it undoes its changes to timer and
// keyboard. When it has left the stack, its subscriptions and motions end.
class BaseGameplayState : public Object, public IGameplayInputListener {
public:
  virtual void Init() {}
  virtual void Resume() {}
  virtual bool IsFinishedState() const { return false; }

protected:
  BasePuzzleScene& Scene() const { return *scene_; }
  StateMachineManager& States() const;

  // The callback does nothing when this state is gone.
  template <class State, class... Args>
  std::function<void(Args...)> Callback(void (State::*function)(Args...)) {
    return [state = Ref<State>(static_cast<State&>(*this)), function](Args... args) {
      if (state) (state.operator->().get()->*function)(std::forward<Args>(args)...);
    };
  }

  void GoBackScene();
  void OpenSettings();
  void GoToShopScene();
  void OpenGiveUp();
  void OpenDropdown(DropdownType);
  void OpenTutorial();
  void OpenReportPuzzle();
  void GoToRewardedAdScene(StartAd, AdClosed);

private:
  friend class StateMachineManager;
  void Leave() { gone_ = true; }

  Ref<BasePuzzleScene> scene_;
};

// The board shows the result of a move. Inputs wait until this state is gone: see StateMachineManager::Send.
class BusyState : public BaseGameplayState {};

// The player is at the board, and the buttons of the header work.
class PlayState : public BaseGameplayState {
public:
  void OnBackRequested() override { GoBackScene(); }
  void OnClickSettings() override { OpenSettings(); }
  void OnClickTutorial() override { OpenTutorial(); }
  void OnClickGiveUp() override { OpenGiveUp(); }
  void OnClickWallet() override { GoToShopScene(); }
  void OnOpenDropdown(DropdownType type) override { OpenDropdown(type); }
  void OnGameplayNagClick(StartAd start, AdClosed closed) override { GoToRewardedAdScene(start, closed); }
  void OnDebugLosePuzzle() override;  // gives up, unless the game has a quicker way to lose
};

template <class TScene, std::derived_from<BaseGameplayState> Base = BaseGameplayState>
class StateOf : public Base {
protected:
  TScene& Scene() const { return static_cast<TScene&>(Base::Scene()); }
  auto& Puzzle() const { return Scene().Puzzle(); }
};

}
