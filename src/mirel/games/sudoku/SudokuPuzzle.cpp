/*
 * Runs the rules of a sudoku game on top of the cells: selection, numbers, notes, hints, mistakes
 * and the end of the game. Init must come first, since it chooses the selected cell that the moves
 * act on. A move changes that cell and updates the counters; a number or hint then goes through
 * AfterNumber, which clears notes it rules out and reports the sections that are now complete.
 * Misuse, such as a number in note mode, throws, while a move on a solved cell returns an invalid
 * result.
 */
#include "mirel/games/sudoku/SudokuPuzzle.h"

namespace Mirel::Sudoku {

using enum SudokuCellState;

static void CheckSymbol(int symbolIndex) {
  if (symbolIndex < 0 || symbolIndex >= SudokuPuzzle::Symbols) throw std::logic_error("symbolIndex");
}

bool SeeEachOther(const SudokuCellPosition& a, const SudokuCellPosition& b) {
  return a.X == b.X || a.Y == b.Y || a.CellGroup == b.CellGroup;
}

bool SudokuAttemptResult::CorrectLineColumnSubGrid() const {
  return !CompletedLine.empty() || !CompletedColumn.empty() || !CompletedGroup.empty();
}

void SudokuPuzzle::Init(int limiteDeErros, int moreMistakes) {
  // The selection doubles as the mark that Init has run, so selecting a cell before Init would
  // leave the mistake limits unset.
  if (selected_) return;

  // Prefers an empty cell, then one with a wrong number or notes, then one solved by the player,
  // which a finished board still has. A board of given cells alone throws.
  auto first = std::ranges::find(Cells, Vazio, &SudokuCell::State);
  if (first == Cells.end()) first = std::ranges::find(Cells, false, &SudokuCell::Validated);
  if (first == Cells.end()) first = std::ranges::find(Cells, false, &SudokuCell::Prefilled);
  if (first == Cells.end()) throw std::logic_error("Board only contains pre filled cells and cannot be played.");

  selected_ = first - Cells.begin();
  BaseMaximumMistakeAmount = limiteDeErros;
  ChangeMoreMistakes(moreMistakes);
}

const SudokuCell& SudokuPuzzle::SelectedCell() const {
  if (!selected_) throw std::logic_error("Cannot attempt on a null cell");
  return Cells[*selected_];
}

SudokuCell& SudokuPuzzle::Selected() { return const_cast<SudokuCell&>(SelectedCell()); }

// The pointer distance from the first cell is the index. GetCellByAxis must therefore return a
// reference into Cells, and it throws if there is no such cell.
void SudokuPuzzle::SelectCellByAxis(int x, int y) { selected_ = &GetCellByAxis(x, y) - Cells.data(); }

// Lowers cellIndex at each cell of the group, so with cellIndex 2 the third one is chosen. An
// index past the group's end throws.
void SudokuPuzzle::SelectCellByGroup(int groupIndex, int cellIndex) {
  for (auto& cell : Cells)
    if (cell.Position.CellGroup == groupIndex && cellIndex-- == 0)
      return SelectCellByAxis(cell.Position.X, cell.Position.Y);
  throw std::out_of_range("position");
}

SudokuAttemptResult SudokuPuzzle::AttemptSymbol(int symbolIndex) {
  auto& cell = Selected();
  if (NoteMode) throw std::logic_error("Cannot attempt symbol during note mode.");
  CheckSymbol(symbolIndex);

  auto [valid, placed] = cell.AttemptSymbol(symbolIndex);
  if (!valid) return {};
  // Entering the same wrong number again empties the cell. In that case placed is false and the
  // cell is no longer Wrong, so neither counter moves.
  if (placed) NumerosPreenchidos++;
  if (cell.Wrong()) AddNumeroDeErros();
  return AfterNumber(cell);
}

bool SudokuPuzzle::Anotar(int symbolIndex) {
  auto& cell = Selected();
  if (!NoteMode) throw std::logic_error("Cannot take note of symbols outside note mode.");
  CheckSymbol(symbolIndex);

  auto [valid, added] = cell.Anotar(symbolIndex);
  if (added) NumerosAnotados++;
  return valid;
}

bool SudokuPuzzle::Clear() {
  auto& cell = Selected();
  // The state must be read before Clear resets it. Clearing an empty cell is valid but changes no
  // counter.
  if (cell.State == Preenchido) NumerosPreenchidos++;
  if (cell.State == Anotado) NumerosAnotados++;
  return cell.Clear().ValidInteraction;
}

SudokuAttemptResult SudokuPuzzle::SetCorrectSymbolIndex() {
  auto& cell = Selected();
  // Returns before the counters, so a cell that the player has already solved uses up no hint.
  if (!cell.SetCorrectSymbolIndex().ValidInteraction) return {};

  NumerosValidados++;
  UsouDicas = true;
  return AfterNumber(cell);
}

// Removes the notes of this number from all cells in the same row, column or group, even if the number is wrong.
SudokuAttemptResult SudokuPuzzle::AfterNumber(const SudokuCell& cell) {
  // The state is checked first because RemoverAnotacao throws for a cell without notes. If the
  // move emptied the cell, the number is None, which matches no note.
  for (auto& other : Cells)
    if (other.State == Anotado && SeeEachOther(other.Position, cell.Position))
      other.RemoverAnotacao(cell.AttemptedSymbolIndex);

  return {.ValidAttempt = true,
          .CorrectAttempt = cell.Correct(),
          .CompletedLine = CellsIfComplete(&SudokuCellPosition::Y, cell),
          .CompletedColumn = CellsIfComplete(&SudokuCellPosition::X, cell),
          .CompletedGroup = CellsIfComplete(&SudokuCellPosition::CellGroup, cell)};
}

// Goes through the cells that share the member's row, column or group number and gives up with an
// empty list at the first one that is not correct.
CellList SudokuPuzzle::CellsIfComplete(Section section, const SudokuCell& member) const {
  CellList cells;
  for (auto& cell : Cells) {
    if (cell.Position.*section != member.Position.*section) continue;
    if (!cell.Correct()) return {};
    cells.push_back(cell.Position);
  }
  return cells;
}

const SudokuCell& SudokuPuzzle::GetCellByAxis(int x, int y) const {
  for (auto& cell : Cells)
    if (cell.Position.X == x && cell.Position.Y == y) return cell;
  throw std::out_of_range("position");
}

int SudokuPuzzle::Width() const { return Cells.empty() ? 0 : Cells.back().Position.X + 1; }
int SudokuPuzzle::Height() const { return Cells.empty() ? 0 : Cells.back().Position.Y + 1; }

// Starts with 0 to 8 and strikes out the right number of each unsolved cell. If one cell that
// needs a 4 is empty or wrong, 4 is not finished, however many others show it.
std::vector<int> SudokuPuzzle::FinishedSymbols() const {
  std::vector<int> symbols(Symbols);
  std::iota(symbols.begin(), symbols.end(), 0);
  for (auto& cell : Cells)
    if (!cell.Correct()) std::erase(symbols, cell.CorrectSymbolIndex);
  return symbols;
}

// A game also ends by running out of mistakes, so Finished alone does not mean a win.
bool SudokuPuzzle::Finished() const { return MistakesUsedUp() || std::ranges::all_of(Cells, &SudokuCell::Correct); }

bool SudokuPuzzle::HasPlayerInteraction() const { return std::ranges::any_of(Cells, &SudokuCell::WasFilledByPlayer); }

void SudokuPuzzle::DebugComplete() {
  for (auto& cell : Cells)
    if (!cell.Validated()) cell.SetCorrectSymbolIndex();
}

// Solves the open cells of the selected cell's group, or of the next group that has some. The
// result is that of the last cell filled, and stays invalid if no cell was open.
SudokuAttemptResult SudokuPuzzle::DebugRevealGroup() {
  SudokuAttemptResult result;
  for (int i = 0; i < Symbols && !result.ValidAttempt; i++) {
    // Groups are numbered from 1, so the number is shifted to 0 for the wrap and back. From group
    // 9, the next step gives (9 - 1 + 1) % 9 + 1 = 1.
    int group = (SelectedCell().Position.CellGroup - 1 + i) % Symbols + 1;
    for (auto& cell : Cells) {
      if (cell.Position.CellGroup != group || cell.Validated()) continue;
      cell.SetCorrectSymbolIndex();
      result = AfterNumber(cell);
      UsouDicas = true;
    }
  }
  return result;
}

}
