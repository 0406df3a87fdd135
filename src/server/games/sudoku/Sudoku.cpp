/*
 * Turns a made grid into the model that the player gets, and judges and counts the plays. The
 * model holds the solution of each cell, and IsWon compares the entries with it. TheGame joins
 * these functions into the rules of the game; it names no content, because the puzzles come from
 * random numbers alone.
 */
#include "server/games/sudoku/Sudoku.h"

#include "server/games/sudoku/Maker.h"
#include "wire/config/PuzzleConfig.h"
#include "wire/puzzle/Sudoku.h"

namespace Server::Sudoku {

namespace {

Wire::SudokuModel Make(Order& order) {
  auto puzzle = order.Slot.Mode == Mode::Hard ? MakeHard(order.Random) : MakeRegular(order.Random);

  Wire::SudokuModel model{.SubGridSize = 3};
  for (int cell = 0; cell < CellCount; ++cell) {
    int x = cell % 9;
    int y = cell / 9;
    // Groups count from 1 and run downwards first: x 4 and y 7 give 1 + 3 * 1 + 2 = 6. Symbols
    // count from 0, so the digit 9 has index 8.
    model.Cells.push_back({
        .X = x,
        .Y = y,
        .CellGroup = 1 + 3 * (x / 3) + y / 3,
        .PreFilled = puzzle.Givens[cell] != 0,
        .SymbolIndex = puzzle.Solution[cell] - 1,
    });
  }
  return model;
}

bool IsWon(const Wire::SudokuModel& puzzle, const Wire::PlayerSudokuPlay& play) {
  auto isSolved = [&](const Wire::SudokuCellModel& cell) {
    // Given cells need no entry. For the others one right entry is enough, even if the play also
    // has wrong ones for the same cell.
    return cell.PreFilled || std::ranges::any_of(play.Cells, [&](const auto& entered) {
             return entered.X == cell.X && entered.Y == cell.Y && entered.SymbolIndex == cell.SymbolIndex;
           });
  };
  // The limit comes from the play itself, and reaching it loses even a full grid.
  return play.NumeroDeErros < play.LimiteDeErros && std::ranges::all_of(puzzle.Cells, isSolved);
}

void Count(Wire::SudokuStatisticsModel& statistics, const Wire::PlayerSudokuPlay& play) {
  // The totals grow with each play that is counted, won or not.
  AddTo(statistics.NumerosPreenchidos, play.NumerosPreenchidos);
  AddTo(statistics.NumerosAnotados, play.NumerosAnotados);
}

void Configure(Wire::PuzzleConfigModel& config) { config.Sudoku = {.LimiteDeErros = 3, .MoreMistakes = 2}; }

}

Game TheGame() {
  return Game(Rules<Wire::SudokuModel, Wire::PlayerSudokuPlay, Wire::SudokuStatisticsModel>{
      .Type = Wire::PuzzleType::Sudoku,
      .Endpoints = &Wire::MirelApiEndpoint.Sudoku,
      .Record = &Wire::PlayerStatisticsModel::Sudoku,
      .Make = Make,
      .IsWon = IsWon,
      .Mission = "sudoku",
      .Count = Count,
      .Configure = Configure,
  });
}

}
