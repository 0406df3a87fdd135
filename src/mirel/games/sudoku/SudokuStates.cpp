/*
 * Turns the player's input on a Sudoku into changes of the puzzle and then brings the scene up to
 * date. Notes, erased cells, attempted numbers and hints go on to AfterMove, which redraws the
 * board, saves, and looks for the end of the game. Between inputs the state keeps burstEnd_, so
 * that one burst of wrong numbers costs a single mistake.
 */
#include "mirel/games/sudoku/SudokuStates.h"

#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "pelto/text/TextKeys.h"
#include "platform/frame/Engine.h"

namespace Mirel::Sudoku {

using Play::Audio, Play::CoinsSinkType;

static double Now() { return Engine::Current().Time.Time(); }

void SudokuInputSymbolState::OnClickTile(int x, int y) {
  // A click on a tile ends the burst, so the next wrong number counts again.
  burstEnd_ = 0;
  Puzzle().SelectCellByAxis(x, y);
  Scene().UpdateBoard();
}

void SudokuInputSymbolState::InputSymbol(int symbolIndex) {
  if (!Puzzle().NoteMode) return AttemptSymbol(symbolIndex);
  if (Puzzle().Anotar(symbolIndex)) AfterMove();
}

// Some players type the numbers of a whole row at once. All wrong ones together are one mistake.
void SudokuInputSymbolState::AttemptSymbol(int symbolIndex) {
  bool isRight = symbolIndex == Puzzle().SelectedCell().CorrectSymbolIndex;
  // A wrong number within the pause never reaches the puzzle, but it extends the pause. With wrong
  // numbers at 0, 0.4 and 0.8 s the pause ends at 0.5, 0.9 and then 1.3 s, and only the first one
  // is a mistake. A right number is passed on even during the pause.
  if (!isRight && Now() < burstEnd_) {
    burstEnd_ = Now() + TypingPause;
    return;
  }

  auto result = Puzzle().AttemptSymbol(symbolIndex);
  if (!result.ValidAttempt) return Scene().ShowError(TextKey::sudoku_toast_invalid);

  if (result.CorrectAttempt) {
    Scene().PlaySfx(Audio::Correct);
    SelectedTile().Pop();
  } else if (Puzzle().SelectedCell().Wrong()) {
    burstEnd_ = Now() + TypingPause;
    Scene().UpdateMistakesText();
    Scene().PlaySfx(Audio::Incorrect);
    Scene().ShowError(TextKey::sudoku_toast_incorrect);
    SelectedTile().Shake();
  }
  AfterMove(result);
}

void SudokuInputSymbolState::EraseTile() {
  burstEnd_ = 0;
  if (Puzzle().Clear()) AfterMove();
}

void SudokuInputSymbolState::OnNotes() {
  Puzzle().ToggleNoteMode();
  Scene().SetNoteIcon(Puzzle().NoteMode);
}

void SudokuInputSymbolState::OnPowerUpHint() {
  States().PushState<Play::ConfirmPowerUpState>(CoinsSinkType::SudokuHint, Callback(&SudokuInputSymbolState::ShowHint));
}

void SudokuInputSymbolState::Reveal(const SudokuAttemptResult& result) {
  if (!result.ValidAttempt) return Scene().ShowError(TextKey::sudoku_toast_invalid);
  Scene().PlaySfx(Audio::PowerUp);
  SelectedTile().Pop();
  AfterMove(result);
}

void SudokuInputSymbolState::AfterMove(const SudokuAttemptResult& result) {
  Scene().UpdateBoard();
  // This comes before the check for the end, so that the last move of a game is saved too.
  Scene().SavePuzzle();
  // The result takes the place of the section sound and animation if the last move also completes
  // a group.
  if (Puzzle().Finished()) return CheckGameResult();
  if (!result.CorrectLineColumnSubGrid()) return;

  Scene().PlaySfx(Audio::Section);
  Scene().Parts.Board->AnimateCorrectTileGroup(result);
}

void SudokuInputSymbolState::CheckGameResult() {
  if (!Puzzle().Finished()) return;
  if (Puzzle().Vitoria()) return States().PushState<Play::PuzzleFinishedState>();

  // Finished but not won, so the player is offered more mistakes. The callbacks use this state,
  // which must live as long as the offer can call them.
  States().PushState<Play::MoreMistakesV2State>(
      Play::MoreMistakesV2State::Offer{.SinkType = CoinsSinkType::SudokuMoreMistakes,
                                       .MoreMoves = Puzzle().MoreMovesValue,
                                       .GiveMoreMoves = [this] { Puzzle().AcceptMoreMistakes(); },
                                       .AcceptAction = [this] { Scene().UpdateMistakesText(); }});
}

SudokuTileController& SudokuInputSymbolState::SelectedTile() const {
  return Scene().Parts.Board->TileOf(Puzzle().SelectedCell().Position);
}

void SudokuInputSymbolState::OnDebugWinPuzzle() {
  Puzzle().DebugComplete();
  AfterMove();
}

void SudokuInputSymbolState::OnDebugLosePuzzle() {
  Puzzle().DebugLoss();
  Scene().UpdateMistakesText();
  AfterMove();
}

}
