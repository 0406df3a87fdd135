/*
 * Describes sudoku to the shared game code as one record of its type, service, scene and the
 * functions for tutorials, result board, sharing and counters.
 */
#include "mirel/games/sudoku/SudokuGame.h"

#include "mirel/games/sudoku/SudokuPuzzleScene.h"
#include "mirel/games/sudoku/SudokuService.h"
#include "pelto/scene/DefineScene.h"

namespace Mirel::Sudoku {

Play::Game SudokuGame() {
  return {
      .Type = PuzzleType::Sudoku,
      .AddServices = Play::AddServices<SudokuService>,
      .SceneName = "SudokuPuzzle",
      .DefineScene = [](const std::string& name) { DefineScene(name, SudokuPuzzleSceneTemplate); },
      .Tutorials = SudokuTutorials,
      .BuildBoard = BuildBoard,
      .ShareLines = ShareLines,
      .AddCounters = AddCounters,
  };
}

}
