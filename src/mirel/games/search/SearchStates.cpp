/*
 * Runs a search game as a stack of states. The lowest state waits for a first tile or a hint and
 * pushes a selection state, which moves the snake and then swaps itself for
 * SearchValidateBoardState. That state checks the selection, saves a right one, and pops back to
 * the lowest state or pushes the finished state. The snake made for a selection is handed on from
 * state to state.
 */
#include "mirel/games/search/SearchStates.h"

#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"

namespace Mirel::Search {

using Play::Audio;

void SearchTouchFirstTileState::StartWordSelection(Vec2 point) {
  auto tile = Scene().Parts.Board->GetTileUnderPointer(point);
  // A press beside the tiles starts nothing.
  if (tile) States().PushState<SearchSelectWordState>(Puzzle().BeginSelection(*tile));
}

void SearchTouchFirstTileState::ChooseFirstTile(SearchTilePosition tile) {
  States().PushState<SearchSelectByKeysState>(Puzzle().BeginSelection(tile));
}

void SearchTouchFirstTileState::OnClickShowHint() {
  States().PushState<Play::ConfirmPowerUpState>(Play::CoinsSinkType::SearchHint,
                                                Callback(&SearchTouchFirstTileState::ShowHint));
}

void SearchTouchFirstTileState::ShowHint(bool) {
  auto& board = *Scene().Parts.Board;
  auto [tile, word] = Puzzle().ShowHint();
  // The hint has completed a word, so it takes the same way as a player's selection. The
  // validating state then does the saving and updates the hints. This snake has no circle, as
  // nobody is dragging it.
  if (word) return States().PushState<SearchValidateBoardState>(*word, board.InstantiateSelectionSnake(*word));

  Scene().SavePuzzle();
  board.UpdateHints(Puzzle());
  board.PopHint(tile);
}

void SearchTouchFirstTileState::OnDebugWinPuzzle() {
  auto& puzzle = Puzzle();
  // Selects the missing words from first to last tile through the same check as a real attempt,
  // then redraws everything at once instead of playing each snake.
  for (auto& word : puzzle.PuzzleCorrectWords)
    if (!word.PalavraEncontrada)
      puzzle.CheckIfAttemptIsCorrect({word.FirstTile(), word.LastTile(), puzzle.GetNextColor()});
  Scene().Parts.Board->DrawBoard(puzzle);
  Scene().Parts.Words->RefreshWords(puzzle);
  States().PushState<Play::PuzzleFinishedState>();
}

void SearchSelectWordState::Init() {
  snake_ = Scene().Parts.Board->InstantiateSelectionSnake(selection_);
  snake_->EnableSelectionCircle();
}

void SearchSelectWordState::UpdateWordSelection(Vec2 point) {
  auto& board = *Scene().Parts.Board;
  // The first tile is passed too, because which last tile is valid depends on it.
  selection_.Last = board.GetValidTileByTouchPosition(point, selection_.First);
  snake_->UpdateSelection(board.CenterOf(selection_.Last));
}

void SearchSelectWordState::EndWordSelection(Vec2 point) {
  // The release may be at a point that no earlier move has reported.
  UpdateWordSelection(point);
  Validate();
}

// Swaps instead of pushing, so that the pop after validation leads back to the lowest state and
// not to a finished selection.
void SearchSelectWordState::Validate() { States().SwapState<SearchValidateBoardState>(selection_, *snake_); }

void SearchSelectWordState::CancelSelection() {
  snake_->Wrong();
  States().PopState();
}

void SearchValidateBoardState::Init() {
  if (!Puzzle().CheckIfAttemptIsCorrect(selection_)) {
    Scene().PlaySfx(Audio::Incorrect);
    snake_->Wrong();
    return States().PopState();
  }
  Scene().SavePuzzle();
  Scene().Parts.Board->UpdateHints(Puzzle());
  // The state stays on the stack until the motion ends; OnWordShown then decides where to go.
  snake_->Correct().OnComplete(Callback(&SearchValidateBoardState::OnWordShown));
}

void SearchValidateBoardState::OnWordShown() {
  Scene().Parts.Words->RefreshWords(Puzzle());
  // The last word skips the sound for a correct word and leaves this state in place below the
  // finished one.
  if (Puzzle().Finished()) return States().PushState<Play::PuzzleFinishedState>();
  Scene().PlaySfx(Audio::Correct);
  States().PopState();
}

}
