/*
 * Lays out the text as centred rows and keeps its tiles up to date. RowsOf divides the words into
 * rows, CreateBoard measures them and sets the board's size, and AddRow places a tile for each
 * letter and a plain mark for other visible characters. Only letters enter tiles_, under the
 * cell's index, which is also what a tap reports. UpdateTileStates and the victory wave work
 * through this map, so they have no effect before CreateBoard.
 */
#include "mirel/games/cryptogram/CryptogramBoardController.h"

#include "pelto/design/DsText.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Cryptogram {

namespace {

using Tile = CryptogramTileController;
using Cells = std::vector<const CryptogramLetter*>;

constexpr float TileGap = 3, RowGap = 16;
constexpr float Step = Tile::Size.X + TileGap;

// Letters take a full step, spaces half and other characters a third. WidthOf and AddRow both use
// this, so the measured and the drawn widths agree.
float AdvanceOf(const CryptogramLetter* cell) {
  return cell->IsLetter() ? Step : cell->IsSpace() ? Step / 2 : Step / 3;
}

float WidthOf(std::span<const CryptogramLetter* const> row) {
  float width = 0;
  for (auto* cell : row) width += AdvanceOf(cell);
  return width;
}

std::vector<Cells> RowsOf(const CryptogramPuzzle& puzzle) {
  std::size_t limit = puzzle.BiggestWord();
  std::vector<Cells> rows;
  for (auto word : puzzle.AllWords()) {
    // The limit counts cells, not width. With a limit of 8, words of 5 and 3 cells share a row,
    // and the next word starts another. A word longer than the limit would still get a row of its
    // own.
    if (rows.empty() || rows.back().size() + word.size() > limit) rows.emplace_back();
    // The rows point to the puzzle's own cells, so they are good only while these stay in place.
    for (auto& cell : word) rows.back().push_back(&cell);
  }
  // A space at the end would count in the width and push the row a quarter of a step to the left.
  for (auto& row : rows)
    if (row.back()->IsSpace()) row.pop_back();
  return rows;
}

}

CryptogramBoardController& CryptogramBoardController::In(Builder area) {
  auto& controller = area.Add<CryptogramBoardController>();
  controller.board_ = Play::Board::In(area);
  // The second coordinate is dropped, because AddRow gives 0 for it to every tile.
  controller.board_->OnTap.Subscribe(controller, [&controller](int index, int) { controller.OnClickTile.Emit(index); });
  return controller;
}

void CryptogramBoardController::CreateBoard(const CryptogramPuzzle& puzzle, float maxScale) {
  auto rows = RowsOf(puzzle);
  // A won puzzle has lower rows, by the height of the stub.
  float rowHeight = Tile::Size.Y + RowGap - (puzzle.Vitoria() ? Tile::StubHeight : 0);
  size_ = {0, rowHeight * float(rows.size())};
  // The widest row must be known before AddRow, which centres each row within this width.
  for (auto& row : rows) size_.X = std::max(size_.X, WidthOf(row));

  board_->SetSize(size_, maxScale);
  // Half of the row gap, 8, goes above the first row, and the other half remains below the last.
  for (int index = 0; auto& row : rows) AddRow(row, RowGap / 2 + rowHeight * float(index++));
  UpdateTileStates(puzzle, nullptr);
}

void CryptogramBoardController::AddRow(std::span<const CryptogramLetter* const> row, float top) {
  float left = (size_.X - WidthOf(row)) / 2;
  for (auto* cell : row) {
    if (cell->IsLetter()) {
      // Half of the gap on each side of a tile leaves 3 between neighbours.
      tiles_[cell->Index] = Tile::In(board_->AddTile(cell->Index, 0, {left + TileGap / 2, top}, Tile::Size));
    } else if (!cell->IsSpace()) {
      // The piece is a full step wide but its slot only a third, so it starts a third of a step
      // before the slot to be centred on it.
      Vec2 corner{left + (AdvanceOf(cell) - Step) / 2, top};
      board_->AddPiece("Mark", corner, {Step, Tile::Size.Y - Tile::StubHeight})
          .Letter("ticket-letter", cell->Character);
    }
    left += AdvanceOf(cell);
  }
}

void CryptogramBoardController::UpdateTileStates(const CryptogramPuzzle& puzzle, const CryptogramLetter* selected) {
  for (auto& [index, tile] : tiles_) {
    auto& cell = puzzle.GetTile(index);
    bool sameNumber = selected && selected->CryptoNumber == cell.CryptoNumber;
    // The selected cell is recognised by its address, so `selected` must point into this puzzle. A
    // copy would be marked only as having the same number.
    tile->Show(cell, &cell == selected ? TileMark::Selected : sameNumber ? TileMark::SameNumber : TileMark::None);
  }
}

Task<> CryptogramBoardController::BoardVictoryAnimation() {
  Sequence wave(*this);
  // The map is sorted by index, so the wave follows that order. Tiles start 0.02 seconds apart,
  // the eleventh at 0.2, and the task ends when the whole wave has.
  for (int order = 0; auto& tile : tiles_ | std::views::values) wave.Insert(0.02 * order++, tile->WinAnimation());
  co_await wave;
}

}
