#pragma once
#include "wire/puzzle/Completion.h"

namespace Wire {

struct SudokuCellModel {
  int X = 0;
  int Y = 0;
  int CellGroup = 0;  // the number of the cell's box, counted from 1, column by column
  bool PreFilled = false;
  int SymbolIndex = 0;  // the number that solves the cell, counted from 0
};
RECORD(SudokuCellModel, X, Y, CellGroup, PreFilled, SymbolIndex)

struct SudokuModel {
  Guid Id;
  Guid Assinatura;
  std::string Language;
  std::string Country;
  int SubGridSize = 0;
  std::vector<SudokuCellModel> Cells;  // row by row
};
RECORD(SudokuModel, Id, Assinatura, Language, Country, SubGridSize, Cells)

// A cell that contains a number at the end.
struct PlayerSudokuPlayCell {
  int X = 0;
  int Y = 0;
  int SymbolIndex = 0;
};
RECORD(PlayerSudokuPlayCell, X, Y, SymbolIndex)

struct PlayerSudokuPlay : BasePuzzlePlay {
  std::vector<PlayerSudokuPlayCell> Cells;
  int NumerosPreenchidos = 0;
  int NumerosAnotados = 0;
  int NumeroDeErros = 0;
  int LimiteDeErros = 0;
  bool UsouDicas = false;
};
RECORD_FROM(BasePuzzlePlay, PlayerSudokuPlay, Cells, NumerosPreenchidos, NumerosAnotados, NumeroDeErros, LimiteDeErros,
            UsouDicas)

using PlayerSudokuPlayResult = BasePuzzleResultModel<PlayerSudokuPlay, SudokuStatisticsModel, SudokuModel>;
using PlayerSudokuCompleteDailyResult = BasePlayerCompleteResult<PlayerSudokuPlayResult>;
using PlayerSudokuCompleteUnlimitedResult = BasePlayerCompleteUnlimitedResult<PlayerSudokuPlayResult, SudokuModel>;

}
