#pragma once
#include <functional>

namespace Mirel {

enum class DropdownType { Settings = 0, Level = 1, GameplayLeave = 2 };

// The requests of the header, the back key and the developer's tools to a puzzle. By default they do nothing.
class IGameplayInputListener {
public:
  using AdClosed = std::function<void(bool rewardEarned)>;
  using StartAd = std::function<bool(AdClosed)>;  // returns false if no ad starts

  virtual ~IGameplayInputListener() = default;

  virtual void OnBackRequested() {}
  virtual void OnClickSettings() {}
  virtual void OnClickTutorial() {}
  virtual void OnClickGiveUp() {}
  virtual void OnClickWallet() {}
  virtual void OnConfirmGiveUp() {}
  virtual void OnOpenDropdown(DropdownType) {}
  virtual void OnCloseDropdown() {}
  virtual void OnGameplayNagClick(StartAd, AdClosed) {}
  virtual void OnClickReportPuzzle() {}

  virtual void OnDebugWinPuzzle() {}
  virtual void OnDebugLosePuzzle() {}
  virtual void OnDebugShowValidGuess() {}
  virtual void OnDebugAttemptGuess() {}
};

}
