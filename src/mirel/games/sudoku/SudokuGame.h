#pragma once
#include "mirel/games/sudoku/SudokuCell.h"
#include "mirel/play/Game.h"

namespace Wire {
struct PlayerSudokuPlay;
}

namespace Mirel::Sudoku {

Play::Game SudokuGame();

// The record above hands over these functions.
Tutorial::PuzzleOnboardingConfig SudokuTutorials();
void BuildBoard(const BasePuzzleResult&, Play::ResultPage&);
std::vector<std::string> ShareLines(const BasePuzzleResult&);
void AddCounters(const BasePuzzleResult&, Analytics::PuzzleOutcome&);

// The board as the player left it. Every number on it looks given, right or wrong.
std::vector<SudokuCell> GetFilledCells(const Wire::PlayerSudokuPlay&, std::span<const SudokuCell>);

}
