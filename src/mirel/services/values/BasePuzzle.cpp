/*
 * Maps a puzzle difficulty to its daily play mode and back, and finds the culture that fits a
 * puzzle's language.
 */
#include "mirel/services/values/BasePuzzle.h"

#include "platform/text/Culture.h"

namespace Mirel {

PuzzlePlayMode DailyModeOf(PuzzleDifficulty difficulty) {
  // Each difficulty but Hard ends up as DailyRegular.
  return difficulty == PuzzleDifficulty::Hard ? PuzzlePlayMode::DailyHard : PuzzlePlayMode::DailyRegular;
}

PuzzleDifficulty GetDifficulty(PuzzlePlayMode mode) {
  if (mode == PuzzlePlayMode::DailyRegular) return PuzzleDifficulty::Easy;
  if (mode == PuzzlePlayMode::DailyHard) return PuzzleDifficulty::Hard;
  throw std::out_of_range("Only daily puzzles have a difficulty.");
}

const Culture& BasePuzzle::CultureInfo() const { return Culture::Of(Language, ""); }

}
