/*
 * Defines the scene that ties a `WordChainPuzzle` to its board, power-up buttons, send button and
 * mistake counter. The template fills `Parts`, `SetUp` connects them, and `BeginPlay` starts the
 * input.
 */
#pragma once
#include "mirel/games/wordchain/WordChainBoardController.h"
#include "mirel/games/wordchain/WordChainPuzzle.h"
#include "mirel/play/controls/MistakesView.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::WordChain {

class WordChainPuzzleScene : public Play::PuzzleSceneOf<WordChainPuzzle> {
public:
  // Call it after each change to the selection or the typed letters, since the send button depends
  // on both.
  void UpdateTileSelection();  // also updates the send button
  void SetTotalAttemptsText();

  Task<> PlayVictoryAnimation() override;
  Task<> PlayLoseAnimation() override;
  int PowerUpsUsed() const override { return Puzzle().RevealedLetters; }

  // Every reference must be set before `SetUp`, which uses them without a check.
  struct {
    Ref<Play::MistakesView> Mistakes;
    Ref<WordChainBoardController> Board;
    Ref<Play::PowerUpButtonController> RevealLetterButton, RevealLettersButton;
    Ref<ButtonController> SendAnswerButton;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;

private:
  void SetupPowerUp(Play::PowerUpButtonController&, Coins::CoinsSinkType, int letters);
};

extern const Template<WordChainPuzzleScene> WordChainPuzzleSceneTemplate;

}
