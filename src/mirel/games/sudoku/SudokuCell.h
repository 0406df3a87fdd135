#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"

namespace Mirel::Sudoku {

// In this order: empty, given, with a wrong number, with notes, with its right number.
enum class SudokuCellState { Vazio, PrePreenchido, Preenchido, Anotado, Validado };

struct SudokuCellPosition {
  int X = -1, Y = -1, CellGroup = -1;

  bool operator==(const SudokuCellPosition&) const = default;
};
BOOST_DESCRIBE_STRUCT(SudokuCellPosition, (), (X, Y, CellGroup))

struct SudokuCellInteractionResult {
  bool ValidInteraction = false;
  bool NumeroPreenchidoValidadoOuAnotado = false;  // the cell got a number or a note, or was cleared
};

// Numbers are symbol indices, which begin with 0. Changing a given number throws an exception.
class SudokuCell {
public:
  static constexpr int None = -1;

  SudokuCell() = default;
  SudokuCell(SudokuCellPosition, bool preFilled, int symbolIndex);

  SudokuCellInteractionResult AttemptSymbol(int symbolIndex);  // the same wrong number a second time empties the cell
  SudokuCellInteractionResult Anotar(int symbolIndex);         // adds the note, or removes it if it is there
  SudokuCellInteractionResult Clear();
  SudokuCellInteractionResult SetCorrectSymbolIndex();
  void RemoverAnotacao(int symbolIndex);

  bool Correct() const { return AttemptedSymbolIndex == CorrectSymbolIndex; }
  bool Prefilled() const { return State == SudokuCellState::PrePreenchido; }
  bool Validated() const { return Prefilled() || State == SudokuCellState::Validado; }
  bool Wrong() const { return State == SudokuCellState::Preenchido; }
  bool Filled() const { return AttemptedSymbolIndex != None; }
  bool WasFilledByPlayer() const { return !Prefilled() && State != SudokuCellState::Vazio; }
  const std::vector<int>& Anotacao() const { return _anotacao; }  // the notes, from the smallest to the largest

  SudokuCellPosition Position;
  SudokuCellState State{};
  int CorrectSymbolIndex = None;
  int AttemptedSymbolIndex = None;  // the number that the cell shows

private:
  bool CanChange(const char* errorWhenGiven) const;
  void Show(int symbolIndex);

  std::vector<int> _anotacao;

  BOOST_DESCRIBE_CLASS(SudokuCell, (), (Position, State, CorrectSymbolIndex, AttemptedSymbolIndex), (), (_anotacao))
};

}
