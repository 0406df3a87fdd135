/*
 * Runs a turn from picking up a tile to checking for the end of the game. The select state pushes
 * a drag or carry state, or a confirmation for the power-up. Each of these paths leads to the
 * validate state, which waits for the moving tiles, recolours the board and pops itself, so that
 * the select state can check the result. The puzzle is changed and saved before the flight is
 * over, and the colours on the board catch up afterwards.
 */
#include "mirel/games/hashtag/HashtagStates.h"

#include "mirel/play/states/EndStates.h"
#include "mirel/play/states/SpendStates.h"
#include "pelto/util/Lists.h"

namespace Mirel::Hashtag {

using Play::Audio, Play::CoinsSinkType;

void HashtagSelectTileState::OnTryDragTile(Vec2 point) {
  auto* tile = Scene().Parts.Board->GetTileUnderPointer(point);
  // The pointer may be on no tile at all, and a correct tile is fixed in its cell. Neither starts
  // a drag.
  if (tile && !tile->Tile().IsCorrect()) States().PushState<HashtagDragTileState>(*tile);
}

void HashtagSelectTileState::PickUp(HashtagCell cell) {
  auto& tile = Scene().Parts.Board->TileOf(cell);
  if (!tile.Tile().IsCorrect()) States().PushState<HashtagCarryTileState>(tile);
}

void HashtagSelectTileState::OnClickRandomValidate() {
  // Asked before the confirmation, so that no power-up is offered when there is no swap for it to
  // make.
  if (!Puzzle().CanCorrectSwipe()) return;
  States().PushState<Play::ConfirmPowerUpState>(CoinsSinkType::HashtagRandomValidate,
                                                Callback(&HashtagSelectTileState::RandomValidate));
}

void HashtagSelectTileState::RandomValidate(bool) {
  auto [from, to] = Puzzle().RandomCorrectSwipe(Rng());
  Scene().SavePuzzle();
  Scene().PlaySfx(Audio::PowerUp);
  auto& board = *Scene().Parts.Board;
  // The two tiles still show their old letters here. SwitchFeedback exchanges them when its flight
  // ends, and the validate state waits for that before it compares colours.
  States().PushState<HashtagValidateBoardState>(board.TileOf(from).SwitchFeedback(board.TileOf(to)));
}

void HashtagSelectTileState::CheckGameResult() {
  // The win is checked before the moves, so a last move that solves the puzzle wins instead of
  // leading to the offer.
  if (Puzzle().Vitoria()) return States().PushState<Play::PuzzleFinishedState>();
  if (Puzzle().Moves() > 0) return;

  States().PushState<Play::MoreMistakesV2State>(
      Play::MoreMistakesV2State::Offer{.SinkType = CoinsSinkType::HashtagMoreMoves,
                                       .MoreMoves = Puzzle().MoreMoves,
                                       .GiveMoreMoves = [this] { Puzzle().AcceptMoreMoves(); },
                                       .AcceptAction = [this] { Scene().UpdateSwapsText(); }});
}

void HashtagSelectTileState::OnDebugWinPuzzle() {
  Puzzle().DebugWin();
  Scene().Parts.Board->DrawBoard(Puzzle().Tiles, Puzzle().CultureInfo());
  CheckGameResult();
}

void HashtagSelectTileState::OnDebugLosePuzzle() {
  Puzzle().DebugLose();
  Scene().UpdateSwapsText();
  CheckGameResult();
}

void HashtagDragTileState::OnDragTile(Vec2 point) {
  draggedTile_->FollowTouchPoint(Scene().Parts.Board->NearestPointOnBoard(point));
}

void HashtagDragTileState::OnDragTileEnd(Vec2 point) { DropOn(Scene().Parts.Board->GetTileUnderPointer(point)); }

// The dragged letter stays on the target. The other letter flies from there to the empty cell.
void HashtagDragTileState::DropOn(HashtagTileController* target) {
  // These cases return before SwipeTiles, so a drop beside the board, on a fixed tile or on the
  // tile's own cell leaves the puzzle unchanged.
  if (!target || target->Tile().IsCorrect() || draggedTile_ == target) return CancelDrag();

  Puzzle().SwipeTiles({.From = draggedTile_->Tile().Cell(), .To = target->Tile().Cell()});
  Scene().SavePuzzle();
  Scene().PlaySfx(Audio::Turn);
  // Exchange swaps the contents and leaves the nodes alone. The dragged body, still at the drop
  // point, now shows the target's letter and takes it home in EndDrag.
  draggedTile_->Exchange(*target);
  target->SwipeFeedback();
  States().SwapState<HashtagValidateBoardState>(draggedTile_->EndDrag());
}

// A cancelled drag takes the same way through the validate state, so the select state is current
// again only after the tile is back in its cell.
void HashtagDragTileState::CancelDrag() { States().SwapState<HashtagValidateBoardState>(draggedTile_->EndDrag()); }

Task<> HashtagValidateBoardState::Validate() {
  co_await flight_;
  auto& scene = Scene();
  auto& board = *scene.Parts.Board;
  // The tiles on the board still have their states from before this validation, so the comparison
  // finds the letters that have just become correct. It has to come before ValidateAnimation,
  // which receives the new states.
  auto hasBecomeCorrect = [&](const HashtagTile& tile) {
    return tile.IsCorrect() && !board.TileOf(tile.Cell()).Tile().IsCorrect();
  };
  if (!Puzzle().Vitoria() && std::ranges::any_of(Puzzle().Tiles, hasBecomeCorrect)) scene.PlaySfx(Audio::Correct);
  board.ValidateAnimation(Puzzle().Tiles);
  scene.UpdateSwapsText();

  // This state may be gone after PopState, so the rest uses the local reference to the scene and
  // no members.
  scene.States.PopState();
  if (auto play = scene.States.CurrentState<HashtagSelectTileState>()) play->CheckGameResult();
}

}
