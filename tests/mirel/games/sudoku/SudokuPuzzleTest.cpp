/*
 * Plays sudoku from short strings of moves and compares what is left. Begun builds a nearly full
 * board, After turns each sign into a call on it, and Shown writes a cell as text, so one table
 * row can hold a whole game. Moves act on the selected cell and follow the current note mode, so
 * their order counts.
 */
#include "mirel/games/sudoku/SudokuPuzzle.h"

namespace Mirel::Sudoku {

namespace {

// The first row reads 1 to 9. Its first two cells are open, and the one below the first, which wants a 4.
SudokuPuzzle Begun() {
  SudokuPuzzle puzzle;
  // Boxes are numbered from 1, down the left side first: x 1, y 4 gives 0 + 1 + 1 = 2. The last
  // value is the right symbol, counted from 0: x 0, y 1 gives 3, the digit 4.
  for (int y = 0; y < 9; y++)
    for (int x = 0; x < 9; x++)
      puzzle.Cells.emplace_back(SudokuCellPosition{x, y, x / 3 * 3 + y / 3 + 1}, x + y > 1, (x + y * 3 + y / 3) % 9);
  puzzle.Init(3, 2);
  return puzzle;
}

// A digit is written, n switches notes, x erases, ? is a hint, + buys mistakes, and a, b, c select the open cells.
SudokuPuzzle After(std::string_view moves) {
  auto puzzle = Begun();
  for (char move : moves) {
    if (move == 'n') puzzle.ToggleNoteMode();
    if (move == 'x') puzzle.Clear();
    if (move == '?') puzzle.SetCorrectSymbolIndex();
    if (move == '+') puzzle.AcceptMoreMistakes();
    if (move >= 'a' && move <= 'c') puzzle.SelectCellByAxis(move == 'b', move == 'c');
    if (std::isdigit(move) && puzzle.NoteMode) puzzle.Anotar(move - '1');
    if (std::isdigit(move) && !puzzle.NoteMode) puzzle.AttemptSymbol(move - '1');
  }
  return puzzle;
}

std::string Shown(const SudokuCell& cell) {
  if (cell.Filled()) return fmt::format("{}{}", cell.AttemptedSymbolIndex + 1, cell.Wrong() ? "!" : "");
  std::string notes;
  for (int note : cell.Anotacao()) notes += char('1' + note);
  return "(" + notes + ")";
}

}

TEST(SudokuPuzzle, Moves) {
  // A wrong digit written again goes away without a new mistake (55), and a right one stays (15,
  // 1x). A digit, even a wrong one, strikes that note from the other cell in its row (n25nb2,
  // n5nb5). Erasing a digit adds to Numbers (5x gives 2), a hint does not (5? gives 1).
  struct {
    const char *Moves, *FirstCell;
    int Mistakes, Numbers, Notes;
  } cases[] = {
      {"1", "1", 0, 1, 0},      {"5", "5!", 1, 1, 0},    {"55", "()", 1, 1, 0},      {"56", "6!", 2, 2, 0},
      {"15", "1", 0, 1, 0},     {"5x", "()", 1, 2, 0},   {"1x", "1", 0, 1, 0},       {"n725", "(257)", 0, 0, 3},
      {"n727", "(2)", 0, 0, 2}, {"5n3", "(3)", 1, 1, 1}, {"n25x", "()", 0, 0, 3},    {"n25nb2", "(5)", 0, 1, 2},
      {"n5nb5", "()", 1, 1, 1}, {"5?", "1", 1, 1, 0},    {"n24nc?", "(2)", 0, 0, 2},
  };
  for (auto [moves, firstCell, mistakes, numbers, notes] : cases) {
    auto puzzle = After(moves);
    EXPECT_EQ(Shown(puzzle.Cells[0]), firstCell) << moves;
    EXPECT_EQ(std::tuple(puzzle.NumeroDeErros(), puzzle.NumerosPreenchidos, puzzle.NumerosAnotados),
              std::tuple(mistakes, numbers, notes))
        << moves;
  }
}

TEST(SudokuPuzzle, SelectsInAGroupRowByRow) {
  auto puzzle = Begun();
  puzzle.SelectCellByGroup(2, 4);
  EXPECT_EQ(puzzle.SelectedCell().Position, SudokuCellPosition(1, 4, 2));
  EXPECT_THROW(puzzle.SelectCellByGroup(2, 9), std::out_of_range);
}

TEST(SudokuPuzzle, Ends) {
  // The third mistake ends a game and + allows two more: in 567+89 the 9 is the fifth.
  struct {
    const char* Moves;
    bool Finished, Won;
  } cases[] = {
      {"1b2", false, false},  {"1b2c4", true, true},      {"56?b?c?", true, true}, {"567", true, false},
      {"567+", false, false}, {"567+81b2c4", true, true}, {"567+89", true, false},
  };
  for (auto [moves, finished, won] : cases) {
    EXPECT_EQ(After(moves).Finished(), finished) << moves;
    EXPECT_EQ(After(moves).Vitoria(), won) << moves;
  }
}

TEST(SudokuPuzzle, TellsWhatAMoveCompletes) {
  auto puzzle = After("1b");
  auto result = puzzle.AttemptSymbol(1);
  EXPECT_EQ(result.CompletedLine.size(), 9);
  EXPECT_EQ(result.CompletedColumn.size(), 9);
  // The cell below the first is still open, so its box is incomplete and index 3, the digit 4, is
  // missing from the finished symbols.
  EXPECT_TRUE(result.CompletedGroup.empty());
  EXPECT_EQ(puzzle.FinishedSymbols(), (std::vector{0, 1, 2, 4, 5, 6, 7, 8}));
}

}
