/*
 * Supplies the JSON conversion for the sudoku, its cells, the player's filled cells and the
 * results.
 */
#include "wire/puzzle/Sudoku.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(SudokuCellModel)
IN_JSON(SudokuModel)
IN_JSON(PlayerSudokuPlayCell)
IN_JSON(PlayerSudokuPlay)
IN_JSON(PlayerSudokuPlayResult)
IN_JSON(PlayerSudokuCompleteDailyResult)
IN_JSON(PlayerSudokuCompleteUnlimitedResult)

}
