/*
 * Checks a word search on a small board where two words share their first tile. Words are found by
 * the two ends of a selection, and hints mark one tile at a time until a word is complete.
 * Selections and hints both take colors in turn, and the tests follow how the shared tile changes
 * color as its words are hinted and found.
 */
#include "mirel/games/search/SearchSample.h"

namespace Mirel::Search {

namespace {

using enum Wire::SearchSnakeColor;

// HORSE and HEN begin on one tile.
SearchPuzzle Farm() { return SamplePuzzle("Farm", {"horse", "exxxx", "nxxxx"}, {"horse", "hen"}); }

// The letters that hints mark until the puzzle is solved; one that completes its word is a capital.
std::string HintedLetters(SearchPuzzle puzzle) {
  std::string letters;
  while (!puzzle.Finished()) {
    // ShowHint returns a word once its last tile is marked. Attempting that word here marks it as
    // found, without which the loop would not end.
    auto [tile, word] = puzzle.ShowHint();
    char letter = std::ranges::find(puzzle.PuzzleBoard, tile, &SearchTile::Position)->Letter[0];
    letters += word && puzzle.CheckIfAttemptIsCorrect(*word) ? char(std::toupper(letter)) : letter;
  }
  return letters;
}

}

TEST(Search, AWordIsFoundOnceByItsTwoEnds) {
  struct {
    SearchTilePosition first, last;
    bool correct;
  } attempts[] = {{{0, 0}, {0, 0}, false}, {{0, 0}, {3, 0}, false}, {{0, 0}, {2, 2}, false},
                  {{4, 0}, {0, 0}, true},  {{0, 0}, {4, 0}, false}, {{0, 0}, {0, 2}, true}};
  auto puzzle = Farm();
  // The first pair lies on no straight line or diagonal, and the second ends below a board of
  // three rows.
  EXPECT_THROW(puzzle.CheckIfAttemptIsCorrect({{0, 0}, {2, 1}}), std::logic_error);
  EXPECT_THROW(puzzle.CheckIfAttemptIsCorrect({{0, 0}, {0, 3}}), std::logic_error);
  // Positions run across and then down. "horse" counts when selected backwards, but not a second
  // time.
  for (auto [first, last, correct] : attempts)
    EXPECT_EQ(puzzle.CheckIfAttemptIsCorrect({first, last, DeepLilac}), correct) << last.Linha << last.Coluna;

  EXPECT_TRUE(puzzle.Vitoria() && puzzle.FoundInOrder);
  EXPECT_EQ(std::pair(puzzle.BoardWidth(), puzzle.BoardHeight()), std::pair(5, 3));
  EXPECT_THROW(puzzle.ShowHint(), std::logic_error);
}

TEST(Search, AnotherOrderWinsToo) {
  auto puzzle = Farm();
  FindWord(puzzle, 1);
  FindWord(puzzle, 0);
  EXPECT_TRUE(puzzle.Vitoria());
  EXPECT_FALSE(puzzle.FoundInOrder);
}

TEST(Search, HintsGoRoundTheWordsLetterByLetter) {
  auto puzzle = Farm();
  // The hints alternate between the words, h, h, o, e, r, n, until "hen" is complete; the last two
  // go to "horse".
  EXPECT_EQ(HintedLetters(puzzle), "hhoerNsE");

  // Neither positions that are listed backwards nor a word that is shown shorter than it is spelled change that.
  std::ranges::reverse(puzzle.PuzzleCorrectWords[0].TilePositions);
  puzzle.PuzzleCorrectWords[0].Word = "horß";
  puzzle.Init();
  EXPECT_EQ(HintedLetters(puzzle), "hhoerNsE");
}

TEST(Search, ASharedTileKeepsTheHintOfTheWordThatIsStillHidden) {
  auto puzzle = Farm();
  puzzle.LastColor = BlueMunsell;
  puzzle.ShowHint();
  // Persian blue would be next after the color set above, but hints skip it.
  EXPECT_EQ(puzzle.LastHintColor({0, 0}), DeepLilac) << "no hint is Persian blue";

  puzzle.LastColor = PersianBlue;
  puzzle.ShowHint();
  EXPECT_EQ(puzzle.LastHintColor({0, 0}), BrilliantRose) << "lilac is taken";

  FindWord(puzzle, 1);
  EXPECT_EQ(puzzle.PuzzleCorrectWords[1].Color, BrilliantRose);
  // With "hen" found, the shared tile falls back to the hint of "horse", and Init must keep that.
  EXPECT_EQ(puzzle.LastHintColor({0, 0}), DeepLilac);
  puzzle.Init();
  EXPECT_EQ(puzzle.LastHintColor({0, 0}), DeepLilac);
}

TEST(Search, SelectionsTakeTheNineColorsInTurn) {
  auto puzzle = Farm();
  for (int selection = 0; selection < 20; selection++)
    EXPECT_EQ(int(puzzle.BeginSelection({1, 1}).Color), selection % 9 + 1);
}

}
