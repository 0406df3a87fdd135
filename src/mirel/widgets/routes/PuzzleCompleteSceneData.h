#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/services/values/OriginScreen.h"
#include "mirel/widgets/routes/HeaderSceneData.h"

namespace Mirel {

struct BasePuzzleResult;
struct PuzzleCompleteResult;

struct PuzzleCompleteSceneData : HeaderSceneData {
  std::string SceneName() const override { return "PuzzleComplete"; }

  OriginScreen OriginScene = OriginScreen::GamePlay;  // Home if an earlier day is opened again
  std::shared_ptr<BasePuzzleResult> Result;

  // These members are set only after play.
  std::shared_ptr<PuzzleCompleteResult> CompleteResult;
  TimeSpan TimeElapsed;
  int DailyPuzzlesCompleted = 0;  // the puzzles completed on that day, including this one
  int PowerUpsUsed = 0;
  bool GaveUp = false;

  // These members outlive the screen, which is created again after the settings or a change of its colours.
  bool Initialized = false;  // the end of the puzzle was reported
  bool ExpDoubled = false;
};

}
