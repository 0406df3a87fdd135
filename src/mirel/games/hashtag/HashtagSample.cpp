#include "mirel/games/hashtag/HashtagSample.h"

namespace Mirel::Hashtag {

static HashtagWord Across(int line, std::string text) { return {std::move(text), BoardSide, {.Y = line}}; }

static HashtagWord Down(int column, std::string text) {
  return {std::move(text), BoardSide, {.X = column, .Direction = Wire::DirectionModel::Vertical}};
}

HashtagPuzzle SamplePuzzle() {
  HashtagPuzzle puzzle;
  puzzle.Words = {Across(1, "plant"), Across(3, "juice"), Down(1, "cloud"), Down(3, "snack")};
  puzzle.ScrambledWords = {Across(1, "pltna"), Across(3, "iudce"), Down(1, "clouj"), Down(3, "knacs")};
  puzzle.SetMovesConfig(/*startingMoves=*/12, /*moreMoves=*/5);
  puzzle.BuildBoard();
  return puzzle;
}

}
