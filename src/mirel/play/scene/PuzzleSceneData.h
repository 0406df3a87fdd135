#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/scene/SceneData.h"
#include "wire/Calendar.h"

namespace Mirel::Play {

// Asks for the screen of a game. It outlives that screen while the settings or the coins page lie above it.
struct PuzzleSceneData : ISceneData {
  std::string SceneName() const override { return Scene; }

  std::string Scene;
  std::shared_ptr<BasePuzzle> Puzzle;
  std::string Guess;            // typed but not submitted yet, in games that keep it out of the puzzle
  bool PromptTutorial = false;  // until it was opened
  int Streak = 0;               // the number of wins in a row in this game
  int TotalGamePlayed = 0;      // the number of games of this kind that were played
  int DailyFinished = 0;        // daily puzzles of that day, before this one
  std::optional<Wire::DailyPuzzleStatisticsModel> DailyStatistics;
  bool AnimBackground = true;  // the screen has not been seen yet
};

}
