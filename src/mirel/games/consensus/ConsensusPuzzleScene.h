/*
 * Declares the page on which the puzzle is played, as the link between the states, which decide
 * what happens, and the controls in Parts, which show it. The template has to fill Parts before
 * SetUp runs, because SetUp uses the controls without checking them.
 */
#pragma once
#include "mirel/games/consensus/ConsensusBoardController.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/keyboard/GuessLine.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Consensus {

class ConsensusPuzzleScene : public Play::PuzzleSceneOf<ConsensusPuzzle> {
public:
  void SetTotalAttemptsText();
  void OnIncorrectAttempt(const std::string& word, const ConsensusAttemptResult&);
  void SetChoosing(bool);  // while this is on, everything but the hidden answers is dimmed

  Task<> PlayVictoryAnimation() override;
  Task<> PlayLoseAnimation() override;
  // Reads the count from the puzzle, so the scene keeps no second copy that could differ.
  int PowerUpsUsed() const override { return Puzzle().PowerUpsUsed; }

  struct {
    Ref<TextController> Question;
    Ref<Play::MistakesView> Mistakes;
    Ref<ButtonController> WrongWordsButton;
    Ref<ConsensusBoardController> Board;
    Ref<Play::PowerUpButtonController> RevealLetterButton, RevealThreeLettersButton;
    Ref<Play::GuessLine> Line;
    Ref<Node> PowerUpOverlay, FlightLayer;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;
};

extern const Template<ConsensusPuzzleScene> ConsensusPuzzleSceneTemplate;

}
