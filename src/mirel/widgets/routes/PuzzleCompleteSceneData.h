#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "mirel/services/values/OriginScreen.h"
#include "pelto/scene/SceneData.h"

namespace Mirel {

struct BasePuzzleResult;
struct PuzzleCompleteResult;

// Asks for the screen that shows how a puzzle ended: right after play, or for a day that was played before.
struct PuzzleCompleteSceneData : ISceneData {
  std::string SceneName() const override { return "PuzzleComplete"; }

  OriginScreen OriginScene = OriginScreen::GamePlay;  // Home for a day that is opened again
  std::shared_ptr<BasePuzzleResult> Result;

  // Only after play.
  std::shared_ptr<PuzzleCompleteResult> CompleteResult;
  TimeSpan TimeElapsed;
  int DailyPuzzlesCompleted = 0;  // of that day, this one included
  int PowerUpsUsed = 0;
  bool GaveUp = false;

  // The screen is built again after the settings, the coins page or a change of theme. This is what it remembers.
  bool Initialized = false;  // the end of the puzzle has been reported, and its XP offered
  bool ExpDoubled = false;
};

}
