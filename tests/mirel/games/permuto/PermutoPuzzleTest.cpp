/*
 * Checks a game in which words spelled from a wheel of letters fill a crossing grid. Fresh builds
 * the same three-word puzzle for each mode, and Try spells a word on its wheel and attempts it
 * against a small dictionary. From there the tests follow words, revealed tiles and bonus words to
 * a win, and a result on to its shared text and coins.
 */
#include "mirel/games/permuto/PermutoPuzzle.h"

#include "mirel/games/permuto/PermutoGame.h"
#include "mirel/games/permuto/PermutoService.h"
#include "mirel/play/completion/ResultPage.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::Permuto {

namespace {

using enum PermutoValidationResult;
using enum WordOrientation;
using Texts = std::vector<std::string>;

// T E A S E
// E     E
// A     A
//       T
PermutoPuzzle Fresh(PuzzlePlayMode mode = PuzzlePlayMode::DailyRegular) {
  PermutoPuzzle puzzle;
  std::mt19937 random;
  puzzle.PuzzlePlayMode = mode;
  puzzle.Create(
      "AEEST",
      {{"tease", "tease", {0, 0}, Horizontal}, {"seat", "seat", {3, 0}, Vertical}, {"tea", "tea", {0, 0}, Vertical}},
      random);
  return puzzle;
}

PermutoValidationResult Try(PermutoPuzzle& puzzle, std::string_view word) {
  WordDictionary dictionary;
  // "tea" is also in the grid, so it shows that grid words come before bonus words. "seat" and
  // "tease" are missing here and must still count as correct.
  for (auto* known : {"tea", "set", "eat", "east"}) dictionary.AddWord({known, known});
  return puzzle.AttemptWord(puzzle.Spell(word).value(), dictionary).Result;
}

}

TEST(PermutoPuzzle, JudgesWords) {
  std::pair<const char*, PermutoValidationResult> moves[] = {
      {"tea", Correct}, {"tea", RepeatedWord}, {"set", Bonus},   {"set", RepeatedWord}, {"east", Bonus},
      {"eat", Bonus},   {"tse", Invalid},      {"tse", Invalid}, {"tease", Correct},    {"seat", Correct},
  };
  auto puzzle = Fresh();
  for (auto [word, result] : moves) {
    EXPECT_FALSE(puzzle.Vitoria());
    EXPECT_EQ(Try(puzzle, word), result) << word;
  }
  EXPECT_TRUE(puzzle.Vitoria());
  EXPECT_EQ(puzzle.InputInvalidWords, (std::map<std::string, int>{{"tse", 2}}));
  // Found in the order set, east, eat, the bonus words are kept by length and then by alphabet.
  EXPECT_TRUE(std::ranges::equal(puzzle.FoundBonusWords, Texts{"eat", "set", "east"}, {}, &WordDictionaryWord::Word));
  // Giving up takes the win away even after the last word was found.
  puzzle.GiveUp();
  EXPECT_FALSE(puzzle.Vitoria());
}

TEST(PermutoPuzzle, RefusesWhatNoWheelCanSpell) {
  auto puzzle = Fresh();
  // "test" needs two t's and the wheel has one. The attempts below are refused for being two
  // letters long and for using wheel position 0 twice.
  EXPECT_FALSE(puzzle.Spell("test"));
  EXPECT_THROW(puzzle.AttemptWord({0, 1}, {}), std::logic_error);
  EXPECT_THROW(puzzle.AttemptWord({0, 1, 0}, {}), std::logic_error);

  // Both words start on the same tile, one with t and the other with s.
  PermutoGrid clashing{.CorrectWords = {{"tea", "tea", {}, Horizontal}, {"sea", "sea", {}, Vertical}}};
  EXPECT_THROW(clashing.CreateTiles(), std::logic_error);
}

TEST(PermutoPuzzle, HardOnesStandInColumnsAndNoteTheOrder) {
  PermutoGrid grid = Fresh(PuzzlePlayMode::DailyHard);
  EXPECT_TRUE(
      std::ranges::equal(grid.CorrectWords, Cells{{5, 0}, {0, 1}, {0, 0}}, {}, &PermutoWord::FirstTilePosition));
  // In hard mode the words share no tiles: 3 + 4 + 5 = 12, where the crossing grid has 10.
  EXPECT_EQ(grid.Tiles.size(), 12u);

  std::pair<Texts, bool> cases[] = {
      {{"tea", "seat", "tease"}, true}, {{"seat", "tea", "tease"}, false}, {{"tea", "tea", "seat", "tease"}, false}};
  // The expected order runs from the shortest word to the longest. Repeating a word that is
  // already found breaks it too.
  for (auto& [words, inOrder] : cases) {
    auto puzzle = Fresh(PuzzlePlayMode::DailyHard);
    for (auto& word : words) Try(puzzle, word);
    EXPECT_EQ(puzzle.CompletedInOrder, inOrder) << words[0] << words[1];
  }
}

TEST(PermutoPuzzle, RevealsEmptyTilesUntilItIsWon) {
  for (unsigned seed = 0; seed < 20; seed++) {
    std::mt19937 random(seed);
    auto puzzle = Fresh();
    // This shows the last letter of "seat", so the next reveal must stay in its column. Of the 10
    // tiles 1 + 1 + 5 are then shown, which leaves 3 for the second call for five.
    puzzle.PowerUpRevealTile({3, 3});
    EXPECT_EQ(puzzle.PowerUpRevealLetter(random).X, 3) << "the word that shows the most";
    EXPECT_EQ(puzzle.PowerUpRevealFiveLetters(random).size(), 5u);
    EXPECT_EQ(puzzle.PowerUpRevealFiveLetters(random).size(), 3u);
    EXPECT_TRUE(puzzle.Vitoria());
    EXPECT_EQ(puzzle.PowerUpUsed, 2);
    EXPECT_EQ(Try(puzzle, "tea"), RepeatedWord);
  }
}

TEST(PermutoCompletion, PaysForBonusWordsAndSharesTheWheel) {
  PermutoResult result;
  result.BasePuzzle = std::make_shared<PermutoPuzzle>(Fresh());
  result.Puzzle().Letters = {{"a"}, {"b"}, {"c"}, {"d"}, {"e"}, {"f"}, {"ç"}};
  result.Play.BonusWords = {"eat", "set"};
  // There are regional indicator symbols for A to Z only, so a blue square stands for ç.
  EXPECT_EQ(ShareLines(result).at(6), "🟩⬜🇫⬜🟦⬜🟩");

  Wire::PuzzleConfigModel config{.Permuto = {.CoinsPerBonusEnabled = true, .CoinsPerBonusAmount = 5}};
  // Two bonus words at 5 coins each, doubled by the factor: 2 * 5 * 2 = 20. Giving up forfeits
  // them.
  EXPECT_EQ(BonusOf(result, {.Config = config, .Factor = 2}).Coins, 20);
  result.Play.GaveUp = true;
  EXPECT_EQ(BonusOf(result, {.Config = config}).Coins, 0);
}

}
