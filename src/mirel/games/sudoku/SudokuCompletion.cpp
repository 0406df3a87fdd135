/*
 * Supplies the result page boards, the share text and the mistake count for a finished game. A win
 * shows one solved board; otherwise the player's board and the solution are both drawn. The
 * player's board is rebuilt by GetFilledCells from the numbers in the stored play, because the
 * result's puzzle only provides the positions and right numbers.
 */
#include "mirel/games/sudoku/SudokuGame.h"

#include "mirel/games/sudoku/SudokuBoardController.h"
#include "mirel/games/sudoku/SudokuService.h"
#include "mirel/play/completion/ResultPage.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "pelto/text/TextKeys.h"

namespace Mirel::Sudoku {

namespace {

// Takes a copy, so the result's own cells stay as they are. Validated cells are skipped because
// setting a given one would throw.
std::vector<SudokuCell> Solved(std::vector<SudokuCell> cells) {
  for (auto& cell : cells)
    if (!cell.Validated()) cell.SetCorrectSymbolIndex();
  return cells;
}

void AddBoard(Builder& column, std::span<const SudokuCell> cells) {
  SudokuBoardController::In(column.Child("Board", {.Height = Play::ResultPage::Width})).DrawBoard(cells);
}

}

void BuildBoard(const BasePuzzleResult& played, Play::ResultPage& page) {
  auto& result = dynamic_cast<const SudokuResult&>(played);
  auto& cells = result.Puzzle().Cells;
  if (result.Vitoria) return AddBoard(page.Player, Solved(cells));

  AddBoard(page.Player, GetFilledCells(result.Play, cells));
  AddBoard(page.Solution, Solved(cells));
}

std::vector<std::string> ShareLines(const BasePuzzleResult&) { return {Words(TextKey::share_sudoku_play_text)}; }

void AddCounters(const BasePuzzleResult& played, Analytics::PuzzleOutcome& outcome) {
  outcome.SudokuMistakes = dynamic_cast<const SudokuResult&>(played).Play.NumeroDeErros;
}

std::vector<SudokuCell> GetFilledCells(const Wire::PlayerSudokuPlay& play, std::span<const SudokuCell> cells) {
  std::vector<SudokuCell> filled;
  for (auto& cell : cells) {
    auto isHere = [&](auto& written) { return written.X == cell.Position.X && written.Y == cell.Position.Y; };
    auto written = std::ranges::find_if(play.Cells, isHere);
    bool hasNumber = written != play.Cells.end();
    // A written number is passed as both given and correct, which makes a wrong one look given
    // too. A cell with no number in the play becomes empty and keeps its right number.
    filled.emplace_back(cell.Position, hasNumber, hasNumber ? written->SymbolIndex : cell.CorrectSymbolIndex);
  }
  return filled;
}

}
