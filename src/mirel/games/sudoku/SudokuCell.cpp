/*
 * Holds the rules for changing one cell. The changing methods first ask CanChange, then set
 * number, notes and state together, so that a cell never has both a number and notes. Show derives
 * the state from the number, while Anotar derives it from the notes.
 */
#include "mirel/games/sudoku/SudokuCell.h"

namespace Mirel::Sudoku {

using enum SudokuCellState;

SudokuCell::SudokuCell(SudokuCellPosition position, bool preFilled, int symbolIndex)
    : Position(position),
      State(preFilled ? PrePreenchido : Vazio),
      CorrectSymbolIndex(symbolIndex),
      AttemptedSymbolIndex(preFilled ? symbolIndex : None) {}

SudokuCellInteractionResult SudokuCell::AttemptSymbol(int symbolIndex) {
  if (!CanChange("Cannot attempt symbol on correct tiles.")) return {};
  Show(symbolIndex == AttemptedSymbolIndex ? None : symbolIndex);
  return {true, Filled()};
}

SudokuCellInteractionResult SudokuCell::Anotar(int symbolIndex) {
  if (!CanChange("Cannot take note on correct tiles.")) return {};

  // Erasing doubles as the test: if nothing was removed, the note was not there and is inserted at
  // its sorted place. With notes 1 and 4, a 3 gives 1, 3, 4, and a second 3 takes it out again.
  bool added = std::erase(_anotacao, symbolIndex) == 0;
  if (added) _anotacao.insert(std::ranges::upper_bound(_anotacao, symbolIndex), symbolIndex);
  AttemptedSymbolIndex = None;
  State = _anotacao.empty() ? Vazio : Anotado;
  return {true, added};
}

SudokuCellInteractionResult SudokuCell::Clear() {
  if (!CanChange("Cannot clear correct tiles.")) return {};
  Show(None);
  return {true, true};
}

SudokuCellInteractionResult SudokuCell::SetCorrectSymbolIndex() {
  if (!CanChange("Symbol is correct and cannot be validated.")) return {};
  Show(CorrectSymbolIndex);
  return {true, true};
}

void SudokuCell::RemoverAnotacao(int symbolIndex) {
  if (State != Anotado) throw std::logic_error("Cell is does not have notes.");
  // Anotar toggles, so without this check it would add a note that is not there.
  if (std::ranges::count(_anotacao, symbolIndex)) Anotar(symbolIndex);
}

// A given cell is an error by the caller and throws, while a cell already solved by the player
// just refuses the change.
bool SudokuCell::CanChange(const char* errorWhenGiven) const {
  if (Prefilled()) throw std::logic_error(errorWhenGiven);
  return State != Validado;
}

void SudokuCell::Show(int symbolIndex) {
  _anotacao.clear();
  AttemptedSymbolIndex = symbolIndex;
  State = !Filled() ? Vazio : Correct() ? Validado : Preenchido;
}

}
