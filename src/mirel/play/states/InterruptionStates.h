#pragma once
#include "mirel/play/states/BaseGameplayState.h"
#include "mirel/widgets/routes/ContainerForAdSceneData.h"

namespace Mirel::Play {

// The timer goes on while the dropdown is open.
class HeaderDropdownState : public BaseGameplayState {
public:
  explicit HeaderDropdownState(DropdownType type) : type_(type) {}

  void Init() override;
  void OnCloseDropdown() override;
  void OnClickGiveUp() override { OpenGiveUp(); }
  void OnClickTutorial() override { OpenTutorial(); }
  void OnBackRequested() override { GoBackScene(); }
  void OnClickSettings() override { OpenSettings(); }
  void OnClickReportPuzzle() override { OpenReportPuzzle(); }

private:
  DropdownType type_;
};

class GiveUpModalState : public BaseGameplayState {
public:
  void Init() override;
  void OnConfirmGiveUp() override;
  void OnBackRequested() override;
};

class ReportPuzzleModalState : public BaseGameplayState {
public:
  void Init() override;

private:
  void OnClosed();
};

// Tells how others did with a daily puzzle that the player hasn't begun. The callback replaces this state.
class ShowTooltipState : public BusyState {
public:
  explicit ShowTooltipState(std::function<void()> hideCallback) : hideCallback_(std::move(hideCallback)) {}

  void Init() override;

private:
  std::function<void()> hideCallback_;
};

// The callback pops or replaces this state.
class TutorialState : public BaseGameplayState {
public:
  explicit TutorialState(std::function<void()> onCloseTutorial) : onCloseTutorial_(std::move(onCloseTutorial)) {}

  void Init() override;
  void OnBackRequested() override;

private:
  Task<> Show();

  std::function<void()> onCloseTutorial_;
};

// The timer stands still during the ad. The callback runs when this state is gone.
class ShowingAdState : public BaseGameplayState {
public:
  explicit ShowingAdState(ContainerForAdSceneData ad) : ad_(std::move(ad)) {}

  void Init() override;

private:
  void OnAdEnded(bool rewardEarned);

  ContainerForAdSceneData ad_;
};

}
