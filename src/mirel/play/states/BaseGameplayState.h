#pragma once
#include "mirel/services/Mirel.h"
#include "mirel/widgets/header/IGameplayInputListener.h"
#include "platform/object/Ref.h"

namespace Mirel::Play {

class BasePuzzleScene;
class StateMachineManager;

// What a puzzle screen is doing right now. It ignores every input that it doesn't override, and undoes what it has
// done to timer and keyboard before it pops itself. Off the stack it is gone: its subscriptions and motions end.
class BaseGameplayState : public Object, public IGameplayInputListener {
public:
  virtual void Init() {}
  virtual void Resume() {}
  virtual bool IsFinishedState() const { return false; }

protected:
  BasePuzzleScene& Scene() const { return *scene_; }
  StateMachineManager& States() const;

  // One of this state's functions as a callback for dialogs and other states. It does nothing once the state is gone.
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

// The board shows what a move did. What the player types and presses meanwhile waits, and counts in order afterwards:
// see StateMachineManager::Send.
class BusyState : public BaseGameplayState {};

// A state in which the player is at the board, and the header works.
class PlayState : public BaseGameplayState {
public:
  void OnBackRequested() override { GoBackScene(); }
  void OnClickSettings() override { OpenSettings(); }
  void OnClickTutorial() override { OpenTutorial(); }
  void OnClickGiveUp() override { OpenGiveUp(); }
  void OnClickWallet() override { GoToShopScene(); }
  void OnOpenDropdown(DropdownType type) override { OpenDropdown(type); }
  void OnGameplayNagClick(StartAd start, AdClosed closed) override { GoToRewardedAdScene(start, closed); }
  void OnDebugLosePuzzle() override;  // gives up, unless the game knows a quick way to lose
};

// A state of the game whose screen is a TScene.
template <class TScene, std::derived_from<BaseGameplayState> Base = BaseGameplayState>
class StateOf : public Base {
protected:
  TScene& Scene() const { return static_cast<TScene&>(Base::Scene()); }
  auto& Puzzle() const { return Scene().Puzzle(); }
};

}
