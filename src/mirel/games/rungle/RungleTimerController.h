#pragma once
#include "mirel/play/controls/TimerController.h"
#include "pelto/ui/Builder.h"

namespace Wire {
struct PuzzleConfigRungleModel;
}

namespace Mirel::Rungle {

class RunglePuzzle;

class RungleTimerController : public Component {
public:
  static RungleTimerController& Add(Builder& row);

  void SetupGameplayData(Play::TimerController&, const RunglePuzzle&, const Wire::PuzzleConfigRungleModel&);
  void ResetHighlightTimer();  // called when a phase begins
  bool TimeIsUp() const;       // always false before SetupGameplayData
  void ShowFill(float);

  Signal<> HighlightDue;  // emitted in each frame once a phase has taken long
  Signal<> GameOver;      // the timer has stopped exactly at the limit

private:
  void OnFrame();
  void UpdateBar();
  double Elapsed() const { return timer_->GetPuzzleDuration().TotalSeconds(); }
  double GameplayDuration() const;

  Ref<ProgressBar> bar_;
  Ref<Play::TimerController> timer_;
  const RunglePuzzle* puzzle_ = nullptr;
  float shownFill_ = -1;
  double rungleDuration_ = 0, timeToShowHint_ = 0, phaseBegan_ = 0;  // in seconds
};

}
