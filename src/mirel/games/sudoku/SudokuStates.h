/*
 * Declares the state in which the player fills in a Sudoku. Public handlers take the input, and
 * the private steps behind them meet in AfterMove, whose empty default serves moves without an
 * attempt, such as notes and erasing.
 */
#pragma once
#include "mirel/games/sudoku/SudokuPuzzleScene.h"

namespace Mirel::Sudoku {

class SudokuInputSymbolState : public Play::StateOf<SudokuPuzzleScene, Play::PlayState> {
public:
  // A puzzle that is already finished when the state begins goes straight to its result.
  void Init() override { CheckGameResult(); }

  void OnClickTile(int x, int y);
  void InputSymbol(int symbolIndex);
  void EraseTile();
  void OnNotes();
  void OnPowerUpHint();

  void OnDebugWinPuzzle() override;
  void OnDebugLosePuzzle() override;
  void OnDebugAttemptGuess() override { Reveal(Puzzle().DebugRevealGroup()); }

private:
  static constexpr double TypingPause = 0.5;  // in seconds

  void AttemptSymbol(int symbolIndex);
  void ShowHint(bool /*watchedAd*/) { Reveal(Puzzle().SetCorrectSymbolIndex()); }
  void Reveal(const SudokuAttemptResult&);
  void AfterMove(const SudokuAttemptResult& = {});
  void CheckGameResult();
  SudokuTileController& SelectedTile() const;

  double burstEnd_ = 0;  // until this game time a further wrong number is no mistake
};

}
