/*
 * Registers a player that follows the optimal path of words. StepsOnOptimalPath tells how far the
 * attempts agree with it, and GoodMove erases whatever goes beyond that before it takes the next
 * step.
 */
#include "drive/GamePlayer.h"
#include "drive/GiveUp.h"
#include "mirel/games/tangle/TanglePuzzleScene.h"

namespace Drive {

namespace {

using namespace Mirel::Tangle;

const TanglePuzzle& PuzzleIn(Node& scene) { return scene.FindBelow<TanglePuzzleScene>()->Puzzle(); }

int StepsOnOptimalPath(const TanglePuzzle& puzzle) {
  return int(std::ranges::mismatch(puzzle.OptimalPath, puzzle.WordsAttempted).in1 - puzzle.OptimalPath.begin());
}

// Counts the steps back to the optimal path, and along it to the end.
int StepsLeft(Node& scene) {
  auto& puzzle = PuzzleIn(scene);
  if (puzzle.Finished()) return 0;
  // With a path of 5 words, 3 attempts and 2 of them on the path, this gives 3 + 5 - 4 = 4: one
  // step back and three forward.
  return puzzle.AttemptNumber() + int(puzzle.OptimalPath.size()) - 2 * StepsOnOptimalPath(puzzle);
}

void GoodMove(Play& play, Node& scene) {
  auto& puzzle = PuzzleIn(scene);
  int done = StepsOnOptimalPath(puzzle);
  if (done < puzzle.AttemptNumber()) return play.Tap("Key-Erase");

  // The rungs begin one entry before the first step of the path, hence the + 1.
  auto next = RungsOf(puzzle, puzzle.OptimalPath)[done + 1];
  int place = next.Changed.value();
  play.Tap(fmt::format("Tile-{}", place));
  play.Tap("Key-" + next.Letters[place].Capital);
}

const RegisterGamePlayer Registered{{"tangle", "TanglePuzzle", StepsLeft, GoodMove, GiveUp}};

}

}
