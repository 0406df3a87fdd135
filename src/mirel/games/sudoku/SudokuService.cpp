/*
 * Converts sudoku puzzles between their wire form and the domain, and sets the mistake limits from
 * the config. The finished board is sent as a list of shown numbers with the counters, and a
 * received result is judged by its stored mistakes.
 */
#include "mirel/games/sudoku/SudokuService.h"

#include "mirel/services/config/ConfigService.h"

namespace Mirel::Sudoku {

SudokuService::SudokuService(const ServiceUtils& utils)
    : BasePuzzleService(utils, PuzzleType::Sudoku, Wire::MirelApiEndpoint.Sudoku) {}

// Keeps the order of the model, which has to run row by row: the puzzle's width and height are
// read from the last cell.
void SudokuService::ToDomain(const Wire::SudokuModel& model, SudokuPuzzle& puzzle) const {
  puzzle.SubGridSize = model.SubGridSize;
  for (auto& cell : model.Cells)
    puzzle.Cells.emplace_back(SudokuCellPosition{cell.X, cell.Y, cell.CellGroup}, cell.PreFilled, cell.SymbolIndex);
}

void SudokuService::InitializePuzzleDomain(SudokuPuzzle& puzzle) {
  auto& limits = GetService<Config::ConfigService>().Config().Puzzle.Sudoku;
  puzzle.Init(limits.LimiteDeErros, limits.MoreMistakes);
}

Wire::PlayerSudokuPlay SudokuService::PrepareCompleteRequestData(const SudokuPuzzle& puzzle) const {
  Wire::PlayerSudokuPlay play;
  for (auto& cell : puzzle.Cells)
    if (cell.Filled()) play.Cells.push_back({cell.Position.X, cell.Position.Y, cell.AttemptedSymbolIndex});
  play.NumerosPreenchidos = puzzle.NumerosPreenchidos;
  play.NumerosAnotados = puzzle.NumerosAnotados;
  play.NumeroDeErros = puzzle.NumeroDeErros();
  play.LimiteDeErros = puzzle.LimiteDeErros();
  play.UsouDicas = puzzle.UsouDicas;
  return play;
}

void SudokuService::InitializePuzzleResult(Result& result) const {
  // The play was saved with the maximum in force at the end of the game, so the limit comes from
  // there and not from the current config.
  result.Puzzle().Init(result.Play.LimiteDeErros, 0);
  // Reaching the limit is a loss: with a limit of 3, two mistakes can still win and three cannot.
  result.Vitoria = !result.Play.GaveUp && result.Play.NumeroDeErros < result.Play.LimiteDeErros;
}

}
