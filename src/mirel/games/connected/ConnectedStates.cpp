/*
 * Runs the turns of a Connected game as two states that swap with each other.
 * ConnectedSelectTileState takes input and changes the selection; a permitted attempt swaps to
 * ConnectedValidateAttemptState, which scores it, saves, plays the answer and swaps back. Coming
 * back runs Init, and that is where a won or lost game is noticed. Power-ups and the end of the
 * game push further states on top.
 */
#include "mirel/games/connected/ConnectedStates.h"

#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "pelto/text/TextKeys.h"
#include "pelto/util/Lists.h"

namespace Mirel::Connected {

using Play::Audio, Play::CoinsSinkType;
using Input = ConnectedSelectTileState;

// Also covers a puzzle that is already finished when the scene opens.
void Input::Init() { CheckGameResult(); }

// A found word ignores the press. A refused selection shows the toast and returns before the sound
// and the redraw.
void Input::OnClickTile(int index) {
  if (Puzzle().AllWords()[index].Found()) return;
  if (Puzzle().AllWords()[index].State == ConnectedWordState::Selected)
    Puzzle().UnselectWord(index);
  else if (!Puzzle().SelectWord(index))
    return Scene().ShowError(TextKey::connected_toast_invalid_submit);

  Scene().PlaySfx(Audio::KeyboardType);
  Scene().UpdateBoard();
}

void Input::OnUnselect() {
  Puzzle().UnselectAllWords();
  Scene().UpdateBoard();
}

void Input::OnAttempt() {
  if (Puzzle().CanAttempt()) States().SwapState<ConnectedValidateAttemptState>();
}

void Input::OnShowGroups() {
  States().PushState<Play::ConfirmPowerUpState>(CoinsSinkType::ConnectedRevealGroup, Callback(&Input::UseShowGroups));
}

void Input::OnShowConnections() {
  States().PushState<Play::ConfirmPowerUpState>(CoinsSinkType::ConnectedRevealConnection,
                                                Callback(&Input::UseShowConnections));
}

void Input::UseShowGroups(bool) {
  Puzzle().PowerUpShowGroup(Rng());
  AfterPowerUp();
}

void Input::UseShowConnections(bool) {
  Puzzle().PowerUpShowWordConnections(Rng());
  AfterPowerUp();
}

void Input::AfterPowerUp() {
  Scene().SavePuzzle();
  Scene().PlaySfx(Audio::PowerUp);
  Scene().UpdateBoard();
}

void Input::CheckGameResult() {
  if (!Puzzle().Finished()) return;
  if (Puzzle().Vitoria()) return States().PushState<Play::PuzzleFinishedState>();

  // Reached when the game is finished but not won. The callbacks hold a pointer to this state, so
  // it must live as long as the offer does.
  States().PushState<Play::MoreMistakesV2State>(
      Play::MoreMistakesV2State::Offer{.SinkType = CoinsSinkType::ConnectedMoreMoves,
                                       .MoreMoves = Puzzle().MoreMovesValue,
                                       .GiveMoreMoves = [this] { Puzzle().GetMoreMoves(); },
                                       .AcceptAction = [this] { Scene().SetErrorsText(); }});
}

void Input::OnDebugWinPuzzle() {
  while (!Puzzle().Vitoria()) {
    Puzzle().DebugSelectGroup();
    Puzzle().AttemptAnswer();
  }
  CheckGameResult();
}

void Input::OnDebugLosePuzzle() {
  Puzzle().CurrentMistakes = Puzzle().MaximumMistakes();
  Scene().SetErrorsText();
  CheckGameResult();
}

void Input::OnDebugAttemptGuess() {
  Puzzle().DebugSelectGroup();
  OnAttempt();
}

// The attempt is counted and saved before the first wait, so leaving during the animation does not
// lose it. The swap comes last, because the next state's Init may end the game.
Task<> ConnectedValidateAttemptState::Validate() {
  auto result = Puzzle().AttemptAnswer();
  Scene().SavePuzzle();
  Scene().UpdatePowerUpButtons();
  co_await (result.Correct() ? ShowHit(result) : ShowMiss(result));

  Scene().UpdateBoard();
  States().SwapState<ConnectedSelectTileState>();
}

Task<> ConnectedValidateAttemptState::ShowHit(ConnectedAttemptResult result) {
  auto& board = *Scene().Parts.Board;
  Scene().PlaySfx(Audio::Correct);
  board.UpdateTiles(Puzzle());
  co_await board.AnimateCorrectTiles(result.AttemptedWords);
  co_await board.MoveAllTiles(Puzzle());

  Scene().Parts.GroupsNames->UpdateGroupNames(Puzzle().AllGroups());
  auto groupShown = board.ShowGroup(Puzzle().GroupOf(result.CorrectGroup), result.AttemptedWords);
  Scene().Parts.Cursor->StayInPlace();
  // Play goes on without waiting for the group to appear, except after the last hit, when the next
  // state's Init would push the end of the game over it.
  if (Puzzle().Finished()) co_await groupShown;
}

Task<> ConnectedValidateAttemptState::ShowMiss(ConnectedAttemptResult result) {
  Scene().PlaySfx(Audio::Incorrect);
  Scene().SetErrorsText();
  Scene().ShowError(TextKey::connected_toast_incorrect_guess);
  co_await Scene().Parts.Board->AnimateWrongTiles(result.AttemptedWords);
}

}
