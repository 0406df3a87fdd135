#pragma once
#include "mirel/services/values/BasePuzzle.h"

namespace Mirel {

// A puzzle without rules, for services that only ask what it is.
struct PlainPuzzle : BasePuzzle {
  PlainPuzzle(PuzzleType game, Mirel::PuzzlePlayMode mode, DateTime date = {}) : Game(game) {
    PuzzlePlayMode = mode;
    Date = date;
  }

  PuzzleType Type() const override { return Game; }
  bool Vitoria() const override { return false; }
  bool HasPlayerInteraction() const override { return false; }
  int AttemptNumber() const override { return 1; }

  PuzzleType Game;
};

}
