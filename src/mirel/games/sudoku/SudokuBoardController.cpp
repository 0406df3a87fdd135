/*
 * Draws a sudoku board and plays its animations. DrawBoard creates the group frames and tiles and
 * stores the tiles by x and y; the later view updates and animations work on that map, so it has
 * to run first. The look of a tile is worked out afresh from the cells and the selection at each
 * update, and the controller keeps no copy of the cells. Taps leave through OnClickTile unless the
 * entry animation is running.
 */
#include "mirel/games/sudoku/SudokuBoardController.h"

#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Sudoku {

namespace {

constexpr float TileSide = 57, TileGap = 2.5f, GroupBorder = 3.5f, GroupGap = 6;
constexpr float GroupSide = 3 * TileSide + 2 * TileGap + 2 * GroupBorder;
constexpr float MaxTileScale = 1.3f;

// With a GroupSide of 3 * 57 + 2 * 2.5 + 2 * 3.5 = 183, groups start at 0, 189 and 378.
float GroupStart(int group) { return float(group) * (GroupSide + GroupGap); }
// Works for x and y alike. Index 4 is the middle tile of group 1: 189 + 3.5 + 59.5 = 252.
float TileStart(int index) { return GroupStart(index / 3) + GroupBorder + float(index % 3) * (TileSide + TileGap); }

// The order of the checks sets the priority: the selected cell first, then a wrong number, which
// stays marked even without a selection, then an equal number, then a shared section.
SudokuTileState StateOf(const SudokuCell& cell, const SudokuCell* selected) {
  using enum SudokuTileState;
  if (selected && selected->Position == cell.Position) return cell.Wrong() ? SelectedWrong : Selected;
  if (cell.Wrong()) return Wrong;
  if (!selected) return Default;
  // Without the Filled check, an empty selected cell would match all other empty cells, since both
  // hold None.
  if (cell.Filled() && cell.AttemptedSymbolIndex == selected->AttemptedSymbolIndex) return SameSymbol;
  return SeeEachOther(cell.Position, selected->Position) ? SameGroup : Default;
}

}

SudokuBoardController& SudokuBoardController::In(Builder area) {
  auto& controller = area.Add<SudokuBoardController>();
  controller.board_ = Play::Board::In(area);
  controller.board_->OnTap.Subscribe(controller, [&controller](int x, int y) {
    if (!controller.entering_) controller.OnClickTile.Emit(x, y);
  });
  return controller;
}

void SudokuBoardController::DrawBoard(std::span<const SudokuCell> cells) {
  board_->Clear();
  tiles_.clear();
  // The size comes from the last cell, so the span must not be empty and must end with the bottom
  // right cell. A last cell at 8, 8 gives 3 by 3 groups, and one at 2, 2 a single group.
  int columns = cells.back().Position.X / 3 + 1, rows = cells.back().Position.Y / 3 + 1;
  // GroupStart(columns) includes the gap after the last group, which is taken off here: 3 * 189 -
  // 6 = 561.
  board_->SetSize({GroupStart(columns) - GroupGap, GroupStart(rows) - GroupGap}, MaxTileScale);

  for (int row = 0; row < rows; row++)
    for (int column = 0; column < columns; column++)
      board_->AddPiece("Group", {GroupStart(column), GroupStart(row)}, {GroupSide, GroupSide}).Boxed("cell-group");
  for (auto& cell : cells) {
    auto [x, y, group] = cell.Position;
    tiles_[{x, y}] =
        SudokuTileController::In(board_->AddTile(x, y, {TileStart(x), TileStart(y)}, {TileSide, TileSide}));
  }
  UpdateAllViews(cells, nullptr);
}

void SudokuBoardController::UpdateAllViews(std::span<const SudokuCell> cells, const SudokuCell* selected) {
  int symbol = selected ? selected->AttemptedSymbolIndex : SudokuCell::None;
  for (auto& cell : cells) TileOf(cell.Position).UpdateView(cell, StateOf(cell, selected), symbol);
}

Task<> SudokuBoardController::BoardEntryAnimation() {
  entering_ = true;
  Sequence entry(*this);
  board_->Content().Place.SetScale(0);
  entry.Append(Animate(board_->Content()).Scale(1, 0.5f).With(Ease::OutSine));
  for (auto& [position, tile] : tiles_) {
    tile->Place().SetScale(0);
    // The insert time depends on y alone, so a row grows as one: row 0 at 0, row 8 at 0.8.
    entry.Insert(0.1 * position.second, Animate(tile).Scale(1, 0.4f).With(Ease::OutSine));
  }
  co_await entry;
  // Taps count again only from here, after the whole sequence has been awaited.
  entering_ = false;
}

// If a cell is in several completed sections, the later one decides when it lights up.
void SudokuBoardController::AnimateCorrectTileGroup(const SudokuAttemptResult& result) {
  // The offset starts again at 0 for each section, so the tiles of a full row get 0 to 8 from left
  // to right.
  for (auto* section : {&result.CompletedLine, &result.CompletedColumn, &result.CompletedGroup})
    for (int offset = 0; auto& cell : *section) TileOf(cell).Validate(offset++);
}

Task<> SudokuBoardController::BoardVictoryAnimation() {
  Sequence sweep(*this);
  // Tiles with the same x + y share a step, which makes the sweep run diagonally from 0 at the top
  // left to 16 at the bottom right.
  for (auto& [position, tile] : tiles_) sweep.Insert(0, tile->ValidateTween(position.first + position.second));
  co_await sweep;
}

}
