/*
 * Builds previews of a sudoku in play and of its won and lost endings, all from the one sample
 * position that Begun makes. AddSudoku draws that position in the puzzle scene, while AddResult
 * wraps it in a result for AddCompletion.
 */
#include "drive/previews/Completion.h"
#include "drive/previews/Header.h"
#include "drive/previews/Previews.h"
#include "mirel/games/sudoku/SudokuGame.h"
#include "mirel/games/sudoku/SudokuPuzzleScene.h"
#include "mirel/games/sudoku/SudokuService.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/text/TextKeys.h"

namespace Drive {

namespace {

using namespace Mirel::Sudoku;

SudokuPuzzle Begun() {
  SudokuPuzzle puzzle;
  // The symbol formula gives a full valid grid, with 0 to 8 once in each row, column and box.
  // Boxes are numbered down first: the cell at x 4, y 7 is in box 3 + 2 + 1 = 6 and gets symbol 31
  // % 9 = 4.
  for (int y = 0; y < 9; y++)
    for (int x = 0; x < 9; x++)
      puzzle.Cells.emplace_back(SudokuCellPosition{x, y, x / 3 * 3 + y / 3 + 1}, (x * x + y * 5 + x * y) % 7 < 3,
                                (x * 2 + y * 3 + y / 3) % 9);
  puzzle.Init(3, 2);
  for (int note : {1, 4, 6}) puzzle.Cells[2].Anotar(note);
  // Cells are stored row by row, so 79 is x 7, y 8. The formula gives 4 there, so symbol 0 is a
  // different one.
  puzzle.Cells[79].AttemptSymbol(0);
  puzzle.SelectCellByAxis(4, 4);
  return puzzle;
}

void AddSudoku(Builder& page) {
  auto puzzle = Begun();
  auto& scene = page.Add(SudokuPuzzleSceneTemplate);
  scene.Find<EntryLeaveVfx>()->SetAlpha(1);
  FillHeader(*scene.Header, PuzzleType::Sudoku, PuzzlePlayMode::DailyHard);
  scene.Parts.Mistakes->Show(TextKey::sudoku_mistakes, 1, 3);
  scene.Parts.Board->DrawBoard(puzzle.Cells);
  scene.Parts.Board->UpdateAllViews(puzzle.Cells, &puzzle.SelectedCell());
  scene.Parts.HintButton->ShowCost(100);
  scene.Parts.Keyboard->Enable(true, {7});
}

void AddResult(Builder& page, bool won) {
  SudokuResult result;
  result.BasePuzzle = std::make_shared<SudokuPuzzle>(Begun());
  result.BasePuzzle->PuzzlePlayMode = won ? PuzzlePlayMode::DailyHard : PuzzlePlayMode::DailyRegular;
  result.Vitoria = won;
  // Puzzle() reads the puzzle set above, so `BasePuzzle` has to come first. Cells without a symbol
  // are left out of the play.
  for (auto& cell : result.Puzzle().Cells)
    if (cell.Filled()) result.Play.Cells.push_back({cell.Position.X, cell.Position.Y, cell.AttemptedSymbolIndex});
  AddCompletion(page, SudokuGame(), result);
}

const RegisterPreviews Registered{{"sudoku", AddSudoku},
                                  {"sudoku-won", [](Builder& page) { AddResult(page, true); }},
                                  {"sudoku-lost", [](Builder& page) { AddResult(page, false); }}};

}

}
