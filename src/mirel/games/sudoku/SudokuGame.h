#pragma once
#include "mirel/games/sudoku/SudokuCell.h"
#include "mirel/play/Game.h"

namespace Wire {
struct PlayerSudokuPlay;
}

namespace Mirel::Sudoku {

Play::Game SudokuGame();

Tutorial::PuzzleOnboardingConfig SudokuTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);
void AddCounters(const BasePuzzleResult&, Analytics::PuzzleOutcome&);

// Returns the board as the player left it. All numbers look like given ones, even the wrong ones.
std::vector<SudokuCell> GetFilledCells(const Wire::PlayerSudokuPlay&, std::span<const SudokuCell>);

}
