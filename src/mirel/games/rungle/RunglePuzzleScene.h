/*
 * Declares the one screen that serves both the timed mode and the mistakes mode. The controls of
 * each mode are kept in a group of their own, and the page template fills both groups whatever the
 * mode; Draw then shows one and hides the other.
 */
#pragma once
#include "mirel/games/rungle/RungleLadder.h"
#include "mirel/games/rungle/RungleTimerController.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Rungle {

class RunglePuzzleScene : public Play::PuzzleSceneOf<RunglePuzzle> {
public:
  void Draw(const RunglePuzzle&);  // also shows the controls of the puzzle's mode
  void UpdateCounters(const RunglePuzzle&);
  RungleBoardController& Board() const { return *Parts.Ladder->Board; }
  void HighlightTile();  // counts as help
  bool CanSkip() const;  // true only against the clock

  Task<> PlayVictoryAnimation() override;
  Task<> PlayLoseAnimation() override;
  void UpdatePowerUpButtons() override;
  // The puzzle counts skips apart from other power-ups, so 2 skips and 1 hint give 3.
  int PowerUpsUsed() const override { return Puzzle().SkipAmount + Puzzle().PowerUpsUsed; }

  struct {
    Ref<RungleLadder> Ladder;
  } Parts;
  // Clock is there in the mistakes mode too, because RungleTileState uses it without asking for
  // the mode.
  struct {
    Ref<Node> Status;
    Ref<RungleTimerController> Clock;
    Ref<TextController> Phase;
    Ref<Play::PowerUpButtonController> SkipButton;
  } TimeMode;
  struct {
    Ref<Node> Status;
    Ref<Play::MistakesView> Mistakes;
    Ref<TextController> Phase;
    Ref<Play::PowerUpButtonController> HintButton, RevealButton;
  } MistakesMode;

protected:
  void SetUp() override;
  void BeginPlay() override;
  Tutorial::PuzzleOnboardingConfig Tutorials() const override;

private:
  void SetUpTimeMode();
  void SetUpMistakesMode();
  void BindKeys();
};

extern const Template<RunglePuzzleScene> RunglePuzzleSceneTemplate;

}
