/*
 * Plays a puzzle of sixteen words in four groups and checks its board, attempts and power-ups.
 * After turns a move string into calls on a fresh puzzle, and Rows prints where the words then
 * stand. Words 0 to 3 form group 1, 4 to 7 group 2 and so on.
 */
#include "mirel/games/connected/ConnectedGame.h"
#include "mirel/games/connected/ConnectedService.h"
#include "mirel/games/connected/SmallConnected.h"

namespace Mirel::Connected {

namespace {

static ConnectedPuzzle Sample() {
  return SmallConnected({{
      {"First", "A", "B", "C", "D"},
      {"Second", "E", "F", "G", "H"},
      {"Third", "I", "J", "K", "L"},
      {"Fourth", "M", "N", "O", "P"},
  }});
}

// A hexadecimal digit selects that word, ! submits and + buys mistakes.
ConnectedPuzzle After(std::string_view moves) {
  auto puzzle = Sample();
  for (char move : moves) {
    if (std::isxdigit(move)) puzzle.SelectWord(std::stoi(std::string{move}, nullptr, 16));
    if (move == '!') puzzle.AttemptAnswer();
    if (move == '+') puzzle.GetMoreMoves();
  }
  return puzzle;
}

// The words by those digits, in rows from the top.
std::string Rows(const ConnectedPuzzle& puzzle) {
  std::string rows = ".... .... .... ....";
  // CurrentY counts from the bottom, and a row takes five characters with its space: X 0 and Y 2
  // give (3 - 2) * 5 + 0 = 5, the start of the second row.
  for (auto& word : puzzle.AllWords()) rows[(3 - word.CurrentY) * 5 + word.CurrentX] = "0123456789abcdef"[word.Index];
  return rows;
}

}

// The history holds the number of the group found, or 0 for a miss. A found group takes the
// highest free row, in the order its words were picked. Four misses end the game until + allows
// another.
TEST(ConnectedPuzzle, Attempts) {
  struct {
    const char *moves, *rows;
    std::vector<int> history;
    bool finished = false;
  } cases[] = {
      {"", "0ce7 428d 951a fb63", {}},
      {"0124!0124!", "0ce7 428d 951a fb63", {0, 0}},
      {"31024!", "3102 dce7 5a48 fb69", {1}},  // the fifth word isn't taken
      {"0123!7654!", "0123 7654 8dce fb9a", {1, 2}},
      {"0124!0124!0124!0124!", "0ce7 428d 951a fb63", {0, 0, 0, 0}, true},
      {"0124!0124!0124!0124!+0124!", "0ce7 428d 951a fb63", {0, 0, 0, 0, 0}},
      {"cdef!0123!89ab!4567!", "cdef 0123 89ab 4567", {4, 1, 3, 2}, true},
  };
  for (auto& [moves, rows, history, finished] : cases) {
    SCOPED_TRACE(moves);
    auto puzzle = After(moves);
    EXPECT_EQ(Rows(puzzle), rows);
    EXPECT_EQ(puzzle.AttemptHistory(), history);
    EXPECT_EQ(puzzle.Finished(), finished);
  }
  // Refused are an attempt with three words, a word picked twice, a word of a found group, and
  // buying while mistakes are left.
  for (auto* moves : {"012!", "00", "0123!0", "+"}) EXPECT_THROW(After(moves), std::logic_error) << moves;
}

TEST(ConnectedPuzzle, ComesBackWithItsLimitsAndWithoutItsSelection) {
  auto puzzle = After("0123");
  // The limits from before win over those passed here.
  puzzle.InitPuzzle(1, 1);
  EXPECT_FALSE(puzzle.CanAttempt());
  EXPECT_TRUE(puzzle.SelectWord(0));
  EXPECT_EQ(puzzle.MaximumMistakes(), 4);
}

TEST(ConnectedPuzzle, ConnectionsAreRevealedGroupByGroup) {
  auto puzzle = After("0123!4567!");
  std::mt19937 random;
  // Chance decides which open group comes first, so the larger count is compared first. A group
  // opens with two words and then gains one at a time.
  for (auto expected : {std::pair{2, 0}, {3, 0}, {4, 0}, {4, 2}, {4, 3}, {4, 4}}) {
    ASSERT_FALSE(puzzle.AllWordsRevealed());
    EXPECT_TRUE(puzzle.PowerUpShowWordConnections(random));
    std::map<int, int> shown;
    for (auto& word : puzzle.AllWords()) shown[word.GroupNumber] += word.Revealed;
    EXPECT_EQ(std::pair(std::max(shown[3], shown[4]), std::min(shown[3], shown[4])), expected);
  }
  EXPECT_TRUE(puzzle.AllWordsRevealed());
}

TEST(ConnectedPuzzle, KnowsAtOnceWhenNoThemeIsLeftToBuy) {
  auto puzzle = After("0123!4567!");
  std::mt19937 random;
  puzzle.PowerUpShowGroup(random);
  EXPECT_FALSE(puzzle.AllGroupsRevealed());

  // Solves the group whose theme is still hidden: words 12 to 15 if group 3 was shown, else 8 to
  // 11.
  for (int index = 0; index < 4; index++) puzzle.SelectWord(index + (puzzle.GroupOf(3).Revealed ? 12 : 8));
  puzzle.AttemptAnswer();
  EXPECT_TRUE(puzzle.AllGroupsRevealed());
}

TEST(ConnectedPuzzle, APastPlayIsSharedAttemptByAttempt) {
  for (auto [moves, line] : {std::pair{std::vector{0, 3, 0, 1}, "❌🟩❌🟪"}, {{2, 9}, ""}}) {
    ConnectedResult result;
    result.BasePuzzle = std::make_shared<ConnectedPuzzle>(Sample());
    result.Puzzle().InitResult(moves);
    EXPECT_EQ(ShareLines(result).front(), line);
  }
}

}
