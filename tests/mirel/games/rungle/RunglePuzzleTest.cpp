/*
 * Checks a word ladder in which each step changes one letter on one tile, here cold, cord, card.
 * ValidarPalavra judges a letter and its tile, and AvancarFase has to follow a right answer before
 * the current word changes. Mistakes count only after InitMistakeMode.
 */
#include "mirel/games/rungle/RunglePuzzle.h"

namespace Mirel::Rungle {

namespace {

RunglePuzzle Fresh(int letters = 4) {
  RunglePuzzle puzzle;
  puzzle.PuzzleId = Guid::Random();
  puzzle.Language = "en";
  puzzle.Create(letters, "cold", {{1, "Thin rope", "cord", 2, "r"}, {2, "An ace, say", "card", 1, "a"}});
  return puzzle;
}

}

TEST(RunglePuzzle, WantsTheRightLetterOnTheRightTile) {
  struct {
    const char* letter;
    int tile;
    const char* word;
    int mistakes;
  } moves[] = {{"r", 1, "cold", 1}, {"x", 2, "cold", 2}, {"R", 2, "cord", 2}, {"a", 1, "card", 2}};
  for (bool countsMistakes : {true, false}) {
    auto puzzle = Fresh();
    if (countsMistakes) puzzle.InitMistakeMode(3, 2);
    for (auto [letter, tile, word, mistakes] : moves) {
      EXPECT_FALSE(puzzle.Vitoria());
      if (puzzle.ValidarPalavra(letter, tile)) puzzle.AvancarFase();
      EXPECT_EQ(puzzle.CurrentWord(), word);
      EXPECT_EQ(puzzle.CurrentMistakes, countsMistakes ? mistakes : 0);
    }
    // The word is "card" by now, and one more advance past the last step completes the game.
    puzzle.AvancarFase();
    EXPECT_TRUE(puzzle.Vitoria());
    EXPECT_EQ(puzzle.WordsCompleted, 2);
  }
}

TEST(RunglePuzzle, AGrantCountsInFull) {
  struct {
    int made, limit, grant, allowed;
  } cases[] = {{3, 3, 2, 5}, {4, 3, 1, 5}, {6, 3, 2, 8}};
  // A grant adds to the mistakes made when they exceed the limit: 4 made with a limit of 3 and a
  // grant of 1 allow 5. After it the player can move again, so a second grant is refused.
  for (auto [made, limit, grant, allowed] : cases) {
    auto puzzle = Fresh();
    puzzle.CurrentMistakes = made;
    puzzle.InitMistakeMode(limit, grant);
    EXPECT_THROW(puzzle.ValidarPalavra("r", 2), std::logic_error);
    puzzle.GetMoreMoves();
    EXPECT_EQ(puzzle.MaximumMistakes(), allowed);
    EXPECT_THROW(puzzle.GetMoreMoves(), std::logic_error);
  }
}

TEST(RunglePuzzle, RefusesWordsOfAnotherLength) { EXPECT_THROW(Fresh(5), std::logic_error); }

}
