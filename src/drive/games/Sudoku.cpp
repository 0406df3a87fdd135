/*
 * Registers a player that fills one cell at a time. Both moves let SelectOpenCell tap the first
 * cell that isn't correct, then choose a symbol for it and press its key.
 */
#include "drive/GamePlayer.h"
#include "mirel/games/sudoku/SudokuPuzzleScene.h"

namespace Drive {

namespace {

using namespace Mirel::Sudoku;

const SudokuPuzzle& PuzzleIn(Node& scene) { return scene.FindBelow<SudokuPuzzleScene>()->Puzzle(); }

int OpenCells(Node& scene) {
  auto& puzzle = PuzzleIn(scene);
  if (puzzle.Finished() || puzzle.GaveUp) return 0;
  return int(std::ranges::count(puzzle.Cells, false, &SudokuCell::Correct));
}

const SudokuCell& SelectOpenCell(Play& play, const SudokuPuzzle& puzzle) {
  auto& cell = *std::ranges::find(puzzle.Cells, false, &SudokuCell::Correct);
  // Note mode has to be off before a key is pressed, or the digit would not be entered as an
  // answer.
  if (puzzle.NoteMode) play.Tap("Notes");
  play.Tap(Mirel::Play::Board::TileName(cell.Position.X, cell.Position.Y));
  return cell;
}

// Symbols count from 0 and keys from 1, so symbol 4 is Key-5.
void PressKey(Play& play, int symbol) { play.Tap(fmt::format("Key-{}", symbol + 1)); }

void EnterRightDigit(Play& play, Node& scene) {
  PressKey(play, SelectOpenCell(play, PuzzleIn(scene)).CorrectSymbolIndex);
}

void EnterWrongDigit(Play& play, Node& scene) {
  auto& cell = SelectOpenCell(play, PuzzleIn(scene));
  auto useless = PuzzleIn(scene).FinishedSymbols();
  // The right symbol and the one already tried in this cell are ruled out along with the finished
  // ones. With 0 finished, 1 right and 3 tried, the loop stops at 2.
  useless.insert(useless.end(), {cell.CorrectSymbolIndex, cell.AttemptedSymbolIndex});
  int symbol = 0;
  while (std::ranges::count(useless, symbol)) symbol++;
  PressKey(play, symbol);
}

const RegisterGamePlayer Registered{{"sudoku", "SudokuPuzzle", OpenCells, EnterRightDigit, EnterWrongDigit}};

}

}
