#pragma once
#include "mirel/widgets/tutorial/MenuTutorials.h"

namespace Mirel::Tutorial {

class TutorialVideoPlayerController;
class TutorialView;

// The panel is created when the tutorial opens, covers the whole screen, and is destroyed at the end.
class TutorialController : public Component {
public:
  using OnClose = std::function<void(std::string step)>;  // the step on which the player has closed it, such as "2/4"

  // These functions choose the next tutorial. They do nothing while one is open.
  void Init(TutorialData);
  void PuzzleInit(const PuzzleOnboardingConfig&, const PuzzleTutorialContext&);
  void HomeInit(MenuTutorialType);

  void OpenTutorial(OnClose);  // begins with the first step; does nothing while a tutorial is open
  void CloseTutorial();
  void OnBackClick();   // ends the full screen of the video, or closes the tutorial
  void DisableClose();  // the player can then close it only on the last step

  void NextStep();  // closes the tutorial after the last step
  void PreviousStep();
  void PauseVideo();

  bool IsOpen() const { return isOpen_; }
  int Step() const { return step_; }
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
