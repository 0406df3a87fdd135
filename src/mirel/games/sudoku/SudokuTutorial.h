/*
 * Gives the tutorial steps for regular and for hard Sudoku puzzles.
 */
#pragma once
#include "mirel/widgets/tutorial/TutorialData.h"

namespace Mirel::Sudoku {

Tutorial::PuzzleOnboardingConfig SudokuTutorials();

}
