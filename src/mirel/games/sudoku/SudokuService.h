#pragma once
#include "mirel/games/sudoku/SudokuPuzzle.h"
#include "mirel/services/puzzle/BasePuzzleService.h"
#include "wire/puzzle/Sudoku.h"

namespace Mirel::Sudoku {

class SudokuService : public Puzzle::BasePuzzleService<SudokuPuzzle, Wire::PlayerSudokuPlayResult> {
public:
  explicit SudokuService(const ServiceUtils&);

protected:
  void ToDomain(const Wire::SudokuModel&, SudokuPuzzle&) const override;
  void InitializePuzzleDomain(SudokuPuzzle&) override;
  Wire::PlayerSudokuPlay PrepareCompleteRequestData(const SudokuPuzzle&) const override;
  void InitializePuzzleResult(Result&) const override;
};

using SudokuResult = SudokuService::Result;

}
