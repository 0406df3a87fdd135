/*
 * Draws the grid, hints and found words of a Search puzzle, and translates between tile positions
 * and places on the screen. Both ways of drawing start with DrawGrid, which empties the board and
 * fills `tiles_` and `snakes_`. The hints, snakes and look-ups depend on these two, so a puzzle
 * must be drawn before they are used. The board keeps no rules of its own: colours and hints are
 * read from the puzzle each time.
 */
#include "mirel/games/search/SearchBoardController.h"

#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/TextController.h"
#include "platform/motion/Animate.h"
#include "platform/text/Culture.h"

namespace Mirel::Search {

namespace {

constexpr float Pitch = 53, Rim = 7, Padding = 7, ThemeHeight = 72, HintMargin = 3;
constexpr Vec2 GridCorner{Rim + Padding, ThemeHeight + Padding};
constexpr float MaxScale = 1.3f;
constexpr int SolutionColors = 8;

// The tiles of a larger grid are smaller, so their letters take more of the tile.
float LetterScale(int boardWidth) { return boardWidth <= 10 ? 1 : boardWidth <= 12 ? 1.125f : 1.19f; }

}

SearchBoardController& SearchBoardController::In(Builder area) {
  auto& controller = area.Add<SearchBoardController>();
  controller.board_ = Play::Board::In(area);
  return controller;
}

void SearchBoardController::DrawGrid(const SearchPuzzle& puzzle) {
  // A grid of 8 by 10 tiles measures 424 by 530, its sheet 438 by 544 and the whole card 452 by
  // 623. The theme takes the place of the upper rim.
  Vec2 grid = Vec2{float(puzzle.BoardWidth()), float(puzzle.BoardHeight())} * Pitch;
  Vec2 sheet = grid + Vec2{Padding, Padding} * 2;
  Vec2 whole = sheet + Vec2{2 * Rim, ThemeHeight + Rim};
  board_->Clear();
  // The map is emptied together with the board, so that no entry keeps a cell or hint of the
  // former grid.
  tiles_.clear();
  board_->SetSize(whole, MaxScale);
  board_->AddPiece("Card", {0, 0}, whole).Boxed("search-card");
  board_->AddPiece("Sheet", {Rim, ThemeHeight}, sheet).Boxed("search-sheet");
  board_->AddPiece("Theme", {0, 0}, {whole.X, ThemeHeight}).Letter("title", puzzle.Theme).SetColor("on-search-card");
  snakes_ = board_->AddPiece("Snakes", {0, 0}, whole).Here;

  float letterScale = LetterScale(puzzle.BoardWidth());
  for (auto& [letter, x, y] : puzzle.PuzzleBoard) {
    auto cell = board_->AddTile(x, y, GridCorner + Vec2{float(x), float(y)} * Pitch, {Pitch, Pitch}).Boxed("clear");
    cell.Letter("search-letter", puzzle.CultureInfo().Upper(letter)).Place().SetScale(letterScale);
    tiles_[{x, y}].Cell = cell.Here;
  }
}

void SearchBoardController::DrawBoard(const SearchPuzzle& puzzle) {
  DrawGrid(puzzle);
  UpdateHints(puzzle);
  // Only words that already have a colour get a snake, which is how a stored puzzle shows its
  // found words again.
  for (auto& word : puzzle.PuzzleCorrectWords)
    if (word.Color != SearchSnakeColor::None)
      InstantiateSelectionSnake({word.FirstTile(), word.LastTile(), word.Color});
}

void SearchBoardController::DrawSolution(const SearchPuzzle& puzzle) {
  DrawGrid(puzzle);
  for (int index = 0; auto& word : puzzle.PuzzleCorrectWords) {
    // Found words keep their colour. The others take colours 1 to 8 by their place in the list, so
    // index 7 gets colour 8 and index 8 starts again with 1.
    auto color = word.Color == SearchSnakeColor::None ? SearchSnakeColor(index % SolutionColors + 1) : word.Color;
    InstantiateSelectionSnake({word.FirstTile(), word.LastTile(), color});
    index++;
  }
}

void SearchBoardController::UpdateHints(const SearchPuzzle& puzzle) {
  for (auto& [position, tile] : tiles_) {
    // The puzzle reports no colour once the hinted words on a tile are found, and the mark is then
    // removed.
    auto color = puzzle.LastHintColor(position);
    if (color != SearchSnakeColor::None)
      ShowHint(tile, color);
    else if (tile.Hint)
      tile.Hint->Destroy();
  }
}

void SearchBoardController::ShowHint(Tile& tile, SearchSnakeColor color) {
  // The mark is built once per tile, and later hints only change the colour of its edge.
  if (!tile.Hint) tile.Hint = Builder(*tile.Cell).Filling("Mark", HintMargin).Boxed("search-mark").Here;
  tile.Hint->Find<DsImageSolid>()->SetColor(/*fill=*/{}, SearchColor(color).Edge);
}

void SearchBoardController::PopHint(SearchTilePosition position) {
  // The mark must exist already, so UpdateHints has to run between the puzzle's ShowHint and this
  // call.
  auto& mark = *tiles_.at(position).Hint;
  mark.Place.SetScale(3);
  Animate(mark).Scale(1, 0.6f).With(Ease::OutBack);
}

SearchSelectionSnakeController& SearchBoardController::InstantiateSelectionSnake(const SearchSelection& selection) {
  return SearchSelectionSnakeController::Add(Builder(*snakes_), CenterOf(selection.First), CenterOf(selection.Last),
                                             selection.Color);
}

Vec2 SearchBoardController::CenterOf(SearchTilePosition position) const {
  // Snakes are children of the `snakes_` layer, so its position is subtracted to get coordinates
  // within it.
  return TileOf(position).Place.AnchoredPosition() - snakes_->Place.AnchoredPosition();
}

std::optional<SearchTilePosition> SearchBoardController::GetTileUnderPointer(Vec2 world) const {
  for (auto& [position, tile] : tiles_)
    if (tile.Cell->Place.WorldArea().Contains(world)) return position;
  return {};
}

SearchTilePosition SearchBoardController::GetValidTileByTouchPosition(Vec2 world, SearchTilePosition first) const {
  auto inLine = [&](SearchTilePosition last) { return SearchSelection{first, last}.IsStraight(); };
  auto distance = [&](SearchTilePosition last) { return (TileOf(last).Place.Position() - world).Length(); };
  // `first` is in line with itself, so there is always a candidate as long as `first` is on the
  // board. From {0,0}, a touch in the middle of {3,1} gives {3,0}, which is one tile away, while
  // {2,2} is farther.
  return std::ranges::min(tiles_ | std::views::keys | std::views::filter(inLine), {}, distance);
}

}
