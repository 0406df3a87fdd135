/*
 * Makes a small puzzle from given words by swapping some of their letters.
 */
#include "mirel/games/hashtag/HashtagSample.h"

#include "platform/text/Letters.h"

namespace Mirel::Hashtag {

// Needs four words, the two across before the two down.
static std::vector<HashtagWord> OnBoard(const std::vector<Letters>& words) {
  using enum WordOrientation;
  return {{Horizontal, 1, words[0].ToString()},
          {Horizontal, 3, words[1].ToString()},
          {Vertical, 1, words[2].ToString()},
          {Vertical, 3, words[3].ToString()}};
}

HashtagPuzzle SamplePuzzle(const std::vector<std::string>& texts) {
  std::vector<Letters> words(texts.begin(), texts.end());

  HashtagPuzzle puzzle;
  puzzle.Words = OnBoard(words);
  // The answers are stored before these swaps. Only letters 0, 2 and 4 move; the crossings are at
  // 1 and 3, so crossing words still agree on their shared letter.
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
