#pragma once
#include "mirel/widgets/tutorial/MenuTutorials.h"

namespace Mirel::Tutorial {

class TutorialVideoPlayerController;
class TutorialView;

// Leads through a tutorial step by step. It may sit on any node of a screen: the panel is built when it opens, covers
// the whole screen, and is destroyed when it has closed.
class TutorialController : public Component {
public:
  using OnClose = std::function<void(std::string step)>;  // the step on which it was closed: "2/4"

  // These choose what the next opening shows. While the panel is open they are ignored.
  void Init(TutorialData);
  void PuzzleInit(const PuzzleOnboardingConfig&, const PuzzleTutorialContext&);
  void HomeInit(MenuTutorialType);

  void OpenTutorial(OnClose);  // on the first step; ignored until the last opening has been reported closed
  Task<> CloseTutorial();
  void OnBackClick();   // leaves the full screen of the video, or else closes
  void DisableClose();  // leaves the player no button to close it but that of the last step

  void NextStep();  // closes after the last one
  void PreviousStep();
  void PauseVideo();

  bool IsOpen() const { return isOpen_; }
  int Step() const { return step_; }  // from 0
  int StepsCount() const { return int(data_.Steps.size()); }

protected:
  void Destroyed() override;

private:
  void BindButtons();
  void SetStep(int);
  void CheckVideoStep();
  void OnCloseClicked();

  TutorialData data_{};
  Ref<TutorialView> view_;
  Ref<TutorialVideoPlayerController> video_;
  OnClose onCloseTutorial_;
  int step_ = 0;
  bool isOpen_ = false;
  bool clickCloseEnabled_ = true;
};

}
