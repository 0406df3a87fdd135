/*
 * Handles the player's input while a puzzle is open: selecting tiles, typing letters, undoing
 * steps and using the hint. A typed letter becomes a whole word that the puzzle judges; accepted
 * changes go through AfterMove, which redraws the board and saves. The hint runs through a chain
 * of pushed states whose callbacks return here.
 */
#include "mirel/games/tangle/TangleStates.h"

#include "mirel/play/keyboard/InputController.h"
#include "mirel/play/states/DialogState.h"
#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Tangle {

using Play::Audio;
using enum TangleAttemptValidationState;

void TangleInputWordState::ClickTile(int place) {
  place_ = place;
  Scene().Parts.Board->SelectTile(place);
}

void TangleInputWordState::MoveSelection(int by) { ClickTile(Play::NextPlace(place_, by, Puzzle().Length())); }

void TangleInputWordState::InputLetter(const std::string& letter) {
  // Asked before the tile, because a full daily hard puzzle offers a restart whatever is selected.
  // Other puzzles reach their limit through AttemptWord.
  if (Puzzle().IsDailyHard() && Puzzle().HasReachedAttemptsLimit())
    return States().PushState<Play::DialogState>(RestartDialog(Callback(&TangleInputWordState::OnRestartClosed)));

  auto& board = *Scene().Parts.Board;
  // The board's selection counts here, not place_, which keeps the last place after a step so that
  // MoveSelection can go on from it.
  auto place = board.SelectedTile();
  if (!place) return Scene().ShowError(TextKey::rungle_tile_not_selected);

  Letters word(Puzzle().LastWord());
  // One place of the last word is replaced, so at most one letter differs. Typing the letter that
  // is already there changes nothing and is refused.
  word[*place] = Letters(letter)[0];
  auto verdict = Puzzle().AttemptWord(word);
  if (verdict == Valid) return AfterStep();
  board.InputTile(*place).Refuse(letter);
  Refuse(verdict);
}

void TangleInputWordState::Refuse(TangleAttemptValidationState verdict) {
  Scene().PlaySfx(verdict == MaximumAttemptReached ? Audio::Lose : Audio::Incorrect);
  switch (verdict) {
    case NotInDictionary: return Scene().ShowError(TextKey::tangle_toast_not_word);
    case InvalidChangedLettersAmount: return Scene().ShowError(TextKey::tangle_toast_more_than_one_change);
    case MaximumAttemptReached: return Scene().ShowError(TextKey::tangle_toast_attempts_limit_exceeded);
    case Valid: break;
  }
}

void TangleInputWordState::UndoWord() {
  if (Scene().InputController->KeyIsHeld) return;  // a held key would remove all steps
  Puzzle().ClearPreviousWord();
  AfterMove();
}

void TangleInputWordState::OnPressClearAll() {
  Puzzle().ClearAllWords();
  AfterMove();
}

// The step is drawn and saved before the finished state takes over. The sound for a correct step
// is left out then, as the victory animation plays its own.
void TangleInputWordState::AfterStep() {
  AfterMove();
  if (Puzzle().Finished()) return States().PushState<Play::PuzzleFinishedState>();
  Scene().PlaySfx(Audio::Correct);
}

void TangleInputWordState::AfterMove() {
  Scene().Parts.Board->UpdateBoard(Puzzle());
  Scene().SavePuzzle();
}

void TangleInputWordState::OnClickPowerUpRevealBestTrack() {
  if (Puzzle().PowerUpsUsed > 0) return ShowBestTrack();
  PayForReveal();
}

void TangleInputWordState::PayForReveal() {
  // PowerUpRevealBestTrackWord throws when the whole path is known, so the player isn't asked to
  // pay for nothing.
  if (!Puzzle().HasNextBestTrackElementToReveal()) return;
  States().PushState<Play::ConfirmPowerUpState>(Play::CoinsSinkType::TangleHint,
                                                Callback(&TangleInputWordState::Reveal));
}

// The argument is ignored: the reveal is the same however it was paid for. Saving comes directly
// after it, so the paid step is stored before the dialog opens.
void TangleInputWordState::Reveal(bool) {
  Puzzle().PowerUpRevealBestTrackWord();
  Scene().SavePuzzle();
  Scene().PlaySfx(Audio::PowerUp);
  Scene().UpdatePowerUpButtons();
  ShowBestTrack();
}

void TangleInputWordState::ShowBestTrack() {
  States().PushState<Play::DialogState>(
      BestTrackDialog(Puzzle(), Scene().HintCost(), Callback(&TangleInputWordState::OnBestTrackClosed)));
}

void TangleInputWordState::OnBestTrackClosed(TanglePowerUpModalReturnCode code) {
  // The dialog is removed first, because both choices below may push another state.
  States().PopState();
  if (code == TanglePowerUpModalReturnCode::RevealNext) return PayForReveal();
  if (code != TanglePowerUpModalReturnCode::ApplyBestTrack) return;

  Puzzle().PowerUpApplyBestTrackRevealed();
  // The revealed steps may include the finishing word, so this needs the same check for the end as
  // a typed word.
  AfterStep();
}

void TangleInputWordState::OnRestartClosed(bool restartGame) {
  States().PopState();
  if (restartGame) OnPressClearAll();
}

void TangleInputWordState::OnDebugWinPuzzle() {
  // The path ends the puzzle through the usual AfterStep, saving included.
  Puzzle().WordsAttempted = Puzzle().OptimalPath;
  AfterStep();
}

}
