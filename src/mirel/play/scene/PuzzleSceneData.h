#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/widgets/routes/HeaderSceneData.h"
#include "wire/Calendar.h"

namespace Mirel::Play {

// Outlives the screen while the settings or the coins page are open.
struct PuzzleSceneData : HeaderSceneData {
  std::string SceneName() const override { return Scene; }

  std::string Scene;
  std::shared_ptr<BasePuzzle> Puzzle;
  std::string Guess;            // typed but not submitted yet; not used by games that store it in the puzzle
  bool PromptTutorial = false;  // the tutorial opens before play
  int Streak = 0;               // of wins in this game
  int TotalGamePlayed = 0;      // plays of this game
  int DailyFinished = 0;        // finished puzzles of that day, without this one
  std::optional<Wire::DailyPuzzleStatisticsModel> DailyStatistics;
  bool AnimBackground = true;  // the screen hasn't been shown yet
};

}
