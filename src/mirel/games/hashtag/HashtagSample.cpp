#include "mirel/games/hashtag/HashtagSample.h"

#include "platform/text/Letters.h"

namespace Mirel::Hashtag {

static std::vector<HashtagWord> OnBoard(const std::vector<Letters>& words) {
  constexpr auto Down = Wire::DirectionModel::Vertical;
  constexpr Wire::PositionModel Places[] = {
      {.Y = 1}, {.Y = 3}, {.X = 1, .Direction = Down}, {.X = 3, .Direction = Down}};
  std::vector<HashtagWord> placed;
  for (auto& word : words) placed.push_back({word.ToString(), BoardSide, Places[placed.size()]});
  return placed;
}

HashtagPuzzle SamplePuzzle(const std::vector<std::string>& texts) {
  std::vector<Letters> words(texts.begin(), texts.end());

  HashtagPuzzle puzzle;
  puzzle.Words = OnBoard(words);
  std::swap(words[0][2], words[0][4]);
  std::swap(words[3][0], words[3][4]);
  std::swap(words[1][0], words[1][2]);
  std::swap(words[1][2], words[2][4]);
  puzzle.ScrambledWords = OnBoard(words);
  puzzle.SetMovesConfig(/*startingMoves=*/12, /*moreMoves=*/5);
  puzzle.BuildBoard();
  return puzzle;
}

}
