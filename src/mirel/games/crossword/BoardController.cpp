/*
 * Draws the crossword grid and passes presses on as coordinates. CreateBoard has to run first,
 * since it fills the list of squares that refreshing, lookup and the animations go through.
 * RefreshBoard then brings the tiles up to date with the puzzle, and the entry animation blocks
 * presses through a flag that the tap handler checks.
 */
#include "mirel/games/crossword/BoardController.h"

#include "mirel/games/crossword/CrosswordPuzzle.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Crossword {

namespace {

constexpr float Pitch = 59.5f;
constexpr Vec2 TileGap{3.5f, 3.5f};  // a press in it selects the nearer tile
constexpr float MaxTileScale = 1.75f;

// The selected tile is recognised by its address, so the tile must be an element of this puzzle
// and not a copy.
TileState StateOf(const Tile& tile, const CrosswordPuzzle& puzzle) {
  if (!puzzle.TileBelongsToSelectedCifra(tile)) return TileState::Default;
  return &tile == &puzzle.SelectedTile() ? TileState::Selected : TileState::CifraSelected;
}

}

BoardController& BoardController::In(Builder area) {
  auto& controller = area.Add<BoardController>();
  controller.board_ = Play::Board::In(area);
  controller.board_->OnTap.Subscribe(controller, [&controller](int x, int y) {
    if (!controller.entering_) controller.OnClickTile.Emit(Coordinates{x, y});
  });
  return controller;
}

void BoardController::CreateBoard(const CrosswordGrid& grid) {
  board_->Clear();
  squares_.clear();
  // There is no gap at the outer edges, so one is taken off: five columns are 5 * 59.5 - 3.5 = 294
  // wide.
  board_->SetSize(Vec2{float(grid.Width), float(grid.Height)} * Pitch - TileGap, MaxTileScale);
  for (auto& tile : grid.Tiles) {
    auto [x, y] = tile.Coordinates;
    // Each piece reaches over half of the gap on every side, so neighbours touch and no press
    // falls between them. The face is set in by 1.75, which leaves 56 of the 59.5 visible.
    auto piece = board_->AddTile(x, y, Vec2{float(x), float(y)} * Pitch - TileGap * 0.5f, {Pitch, Pitch});
    squares_.push_back({tile.Coordinates, TileController::In(piece.Filling("Face", TileGap.X / 2), tile)});
  }
}

void BoardController::RefreshBoard(const CrosswordPuzzle& puzzle) {
  bool solved = puzzle.PuzzleFinished();
  // The squares are matched by position, so the puzzle needs the same tiles in the same order as
  // the grid given to CreateBoard.
  for (int index = 0; auto& tile : puzzle.Tiles)
    squares_[index++].Tile->Refresh(tile, solved ? TileState::Default : StateOf(tile, puzzle));
}

// The place must belong to a tile of the board, because the search result is used without a check.
Node& BoardController::TileAt(Coordinates place) const {
  return std::ranges::find(squares_, place, &Square::Place)->Tile->Owner();
}

Task<> BoardController::Entry() {
  entering_ = true;
  Sequence entry(*this);
  for (auto& [place, tile] : squares_) {
    tile->Place().SetScale(0);
    tile->Place().SetRotation(-180);
    // The rows start one after another from the top: row 3 begins at 0.3.
    entry.Insert(0.1 * place.Y, Animate(tile).Scale(1, 0.4f).With(Ease::OutSine));
    entry.Join(Animate(tile).Rotation(0, 0.2f).With(Ease::OutCirc));
  }
  co_await entry;
  entering_ = false;
}

void BoardController::AnimatePuzzleWrong() {
  for (auto& square : squares_) square.Tile->WrongAnimation();
  // Finishing the last shake first lets the new one start from the resting position, so quick
  // repeats don't move the board away.
  shake_.Complete();
  shake_ = Animate(board_->Content()).ShakePosition({7, 0}, 0.35f);
}

Task<> BoardController::AnimatePuzzleEnding() {
  Sequence wave(*this);
  // The wave runs by column, so tiles with the same X are revealed together, those of column 3 at
  // 0.6.
  for (auto& [place, tile] : squares_) wave.Insert(0.2 * place.X, [tile] { tile->RevealTile(); });
  co_await wave;
}

}
