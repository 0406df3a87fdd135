/*
 * Draws the puzzle's state as cards and bars, and turns its changes into motions that the caller
 * can play and await. Cards are found by the index of their word, which stays the same when the
 * puzzle moves them. Found groups have no cards but bars, stacked from the top. The puzzle is read
 * but not changed here; a tap only leaves as OnClickTile.
 */
#include "mirel/games/connected/ConnectedBoardController.h"

#include "mirel/games/connected/ConnectedGroupView.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Connected {

namespace {

using Tile = ConnectedTileController;

constexpr int Side = ConnectedPuzzle::GroupSize;
constexpr Vec2 Step{Tile::Size.X + 7, Tile::Size.Y + 14};
constexpr float Lip = 6;
// Three steps and one tile in each direction, so that no gap follows the last column or row.
constexpr Vec2 BoardSize{Step.X * (Side - 1) + Tile::Size.X, Step.Y*(Side - 1) + Tile::Size.Y + Lip};

Vec2 CornerOf(const ConnectedWord& word) {
  // The puzzle counts rows from the bottom and the board from the top: CurrentY 3 lies at offset
  // 0, and CurrentY 0 lies three steps down.
  return {Step.X * float(word.CurrentX), Step.Y * float(Side - 1 - word.CurrentY)};
}

}

ConnectedBoardController& ConnectedBoardController::In(Builder area) {
  auto& controller = area.Add<ConnectedBoardController>();
  controller.board_ = Play::Board::In(area);
  // CreateBoard registers a tile under its word's index and a constant 0, so the first number of a
  // tap is enough.
  controller.board_->OnTap.Subscribe(controller, [&controller](int index, int) { controller.OnClickTile.Emit(index); });
  return controller;
}

void ConnectedBoardController::CreateBoard(const ConnectedPuzzle& puzzle) {
  board_->SetSize(BoardSize, /*maxScale=*/1.3f);
  // A puzzle that was left half solved gets its bars in the order of discovery, and cards only for
  // the remaining words.
  for (int number : puzzle.FoundGroupIds()) AddBar(puzzle.GroupOf(number));
  for (auto& word : puzzle.AllWords())
    if (!word.Found()) tiles_[word.Index] = Tile::In(board_->AddTile(word.Index, 0, CornerOf(word), Tile::Size), word);
}

Node& ConnectedBoardController::AddBar(const ConnectedGroup& group) {
  // The number of existing bars is the new bar's row from the top, which matches the row that
  // ConnectedPuzzle::SetFound gives to the words.
  auto bar = board_->AddPiece("Group", {0, Step.Y * float(bars_.size())}, {BoardSize.X, Tile::Size.Y});
  DrawGroupBar(bar, group);
  bars_.emplace_back(bar.Here);
  return bar.Here;
}

void ConnectedBoardController::UpdateTiles(const ConnectedPuzzle& puzzle) {
  for (auto& [index, tile] : tiles_) tile->UpdateState(puzzle.AllWords()[index]);
}

Motion ConnectedBoardController::AnimateWrongTiles(const std::vector<int>& words) {
  Sequence shake(*this);
  // Inserting every shake at time 0 makes them run together; the wait after them delays the end.
  for (int index : words) shake.Insert(0, TileOf(index).PlayWrongAnim());
  return shake.Wait(0.15f);
}

Motion ConnectedBoardController::AnimateCorrectTiles(const std::vector<int>& words) {
  Sequence hops(*this);
  for (int index : words) hops.Insert(0, TileOf(index).PlayCorrectAnim());
  return hops;
}

Motion ConnectedBoardController::MoveAllTiles(const ConnectedPuzzle& puzzle) {
  Sequence moves(*this);
  for (auto& [index, tile] : tiles_) {
    // PlayMove gets the card's middle with Y pointing up, hence the half size and the changed
    // sign.
    Vec2 middle = CornerOf(puzzle.AllWords()[index]) + Tile::Size * 0.5f;
    moves.Insert(0.4, tile->PlayMove({middle.X, -middle.Y}));
  }
  return moves;
}

Motion ConnectedBoardController::ShowGroup(const ConnectedGroup& group, const std::vector<int>& words) {
  auto& bar = AddBar(group);
  bar.Place.SetScale({0, 1});
  for (int index : words) board_->RemoveTile(TileOf(index).Owner());
  // Runs later, when the bar has widened, so it holds its own copy of the indices. Extracting the
  // entries means that TileOf throws for these words from then on.
  auto hideTiles = [this, words] {
    for (int index : words) tiles_.extract(index).mapped()->Owner().SetActive(false);
  };
  return Sequence(*this).Append(Animate(bar).Scale(1.04f, 0.22f)).Call(hideTiles).Append(Animate(bar).Scale(1, 0.15f));
}

Motion ConnectedBoardController::AnimateBoardFinished() {
  Sequence wave(*this);
  // Each bar starts 0.2 seconds after the one above it: 0, 0.2, 0.4 and so on.
  for (int row = 0; auto& bar : bars_) wave.Insert(0.2 * row++, Animate(bar).PunchScale({0.06f, 0.1f}, 0.5f));
  return wave;
}

}
