#pragma once
#include "mirel/games/sudoku/SudokuCell.h"
#include "mirel/play/MistakeLimit.h"
#include "mirel/services/values/BasePuzzle.h"

namespace Mirel::Sudoku {

using CellList = std::vector<SudokuCellPosition>;

struct SudokuAttemptResult {
  bool CorrectLineColumnSubGrid() const;

  bool ValidAttempt = false, CorrectAttempt = false;
  CellList CompletedLine, CompletedColumn, CompletedGroup;  // empty unless this move has completed them
};

// Every move changes the selected cell.
class SudokuPuzzle : public BasePuzzle, public Play::MistakeLimit {
public:
  static constexpr std::string_view StoreName = "Tav.Mirel.Domain.Sudoku.SudokuPuzzle";
  static constexpr int Symbols = 9;

  // Further calls have no effect.
  void Init(int limiteDeErros, int moreMistakes);

  const SudokuCell& SelectedCell() const;
  void SelectCellByAxis(int x, int y);
  void SelectCellByGroup(int groupIndex, int cellIndex);  // the cells of a group are counted row by row, from 0
  void ToggleNoteMode() { NoteMode = !NoteMode; }
  SudokuAttemptResult AttemptSymbol(int symbolIndex);
  bool Anotar(int symbolIndex);
  bool Clear();
  SudokuAttemptResult SetCorrectSymbolIndex();  // used by the hint

  const SudokuCell& GetCellByAxis(int x, int y) const;
  int Width() const;
  int Height() const;
  std::vector<int> FinishedSymbols() const;  // the numbers that are in all their cells
  int NumeroDeErros() const { return CurrentMistakes; }
  int LimiteDeErros() const { return MaximumMistakes(); }
  bool Finished() const;

  PuzzleType Type() const override { return PuzzleType::Sudoku; }
  bool Vitoria() const override { return Finished() && !GaveUp && !MistakesUsedUp(); }
  bool HasPlayerInteraction() const override;
  int AttemptNumber() const override { return NumerosValidados; }

  void DebugLoss() { CurrentMistakes = MaximumMistakes(); }
  void DebugComplete();
  SudokuAttemptResult DebugRevealGroup();

  static constexpr WireName WireNames[] = {{"Cells", "_cells"},
                                           {"CurrentMistakes", "_numeroDeErros"},
                                           {"MoreMovesBought", "_limiteDeErros"},
                                           {"MoreMovesValue", "MoreMistakes"}};
  std::vector<SudokuCell> Cells;  // row by row
  int SubGridSize = 0;
  // How many numbers and notes the player has written, or removed with the eraser.
  int NumerosPreenchidos = 0, NumerosAnotados = 0;
  int NumerosValidados = 0;  // how many hints were used
  bool UsouDicas = false;
  bool NoteMode = false;

private:
  using Section = int SudokuCellPosition::*;

  SudokuCell& Selected();
  SudokuAttemptResult AfterNumber(const SudokuCell&);
  CellList CellsIfComplete(Section, const SudokuCell&) const;

  std::optional<std::size_t> selected_;

  BOOST_DESCRIBE_CLASS(SudokuPuzzle, (BasePuzzle),
                       (Cells, SubGridSize, NumerosPreenchidos, NumerosAnotados, NumerosValidados, UsouDicas,
                        CurrentMistakes, MoreMovesBought, MoreMovesValue),
                       (), ())
};

// True if the cells are in the same row, column or group.
bool SeeEachOther(const SudokuCellPosition&, const SudokuCellPosition&);

}
