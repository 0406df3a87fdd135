/*
 * Checks a five-letter guessing game from single marks to finished games. Hiding builds a puzzle
 * from an answer and a word list, and the tests then type letters, attempt words or ask for hints.
 * Attempts leave behind what is known about each letter, and both the hard mode's refusals and the
 * hints draw on that knowledge. Replaying saved attempts and sharing a result are covered as well.
 */
#include "mirel/games/password/PasswordPuzzle.h"

#include "mirel/games/password/PasswordGame.h"
#include "mirel/games/password/PasswordService.h"

namespace Mirel::Password {

namespace {

using enum PasswordAttemptResultType;
using Refusal = PasswordAttemptResult;

PasswordPuzzle Hiding(const char* answer, std::vector<std::string> words,
                      PuzzlePlayMode mode = PuzzlePlayMode::DailyRegular) {
  PasswordPuzzle puzzle;
  puzzle.NormalizedWord = answer;
  puzzle.PuzzlePlayMode = mode;
  puzzle.Init(std::move(words));
  return puzzle;
}

}

TEST(Password, MarksEachLetterOfTheAnswerOnce) {
  struct {
    const char *Answer, *Guess, *Marks;
  } cases[] = {
      {"apple", "paper", "yygy."}, {"crane", "eerie", "..y.g"}, {"lemon", "eexee", ".g..."},
      {"haste", "eeexx", "y...."}, {"çağrı", "ağrıç", "yyyyy"},
  };
  // Exact places are settled first: "eerie" against "crane" gives its only e to the last column,
  // so the two in front stay grey. The Turkish row needs letters to be counted as characters, not
  // bytes.
  for (auto [answer, guess, expected] : cases) {
    std::string marks;
    for (auto& letter : GetWordValidationResult(guess, answer).LetterStates) marks += ".yg"[int(letter.State)];
    EXPECT_EQ(marks, expected) << guess;
  }
}

TEST(Password, HardGuessesUseWhatIsKnown) {
  struct {
    const char *Answer, *First, *Second;
    std::optional<Refusal> Refused;
  } cases[] = {
      {"apple", "paper", "rpple", Refusal{HardModeContainsDoesNotExistLetter, U'r', 0}},
      {"apple", "paper", "pxxxr", Refusal{HardModeAlreadyTriedThisPositionForLetter, U'p', 0}},
      {"apple", "paper", "apxle", Refusal{HardModeFoundLetterShouldBeInPosition, U'p', 2}},
      {"apple", "paper", "xpple", Refusal{HardModeMustTryLetterKnownToBeInWord, U'a', 0, 1}},
      {"apple", "paper", "ample", Refusal{HardModeMustTryLetterKnownToBeInWord, U'p', 1, 2}},
      {"apple", "paper", "appxe", {}},
      {"crane", "eerie", "rxeye", Refusal{HardModeAmountOfTimesLetterAppearsExceeded, U'e', 2, 1}},
      {"lemon", "seeds", "xexey", Refusal{HardModeAmountOfTimesLetterAppearsExceeded, U'e', 3, 1}},
      {"lemon", "peaks", "xexey", {}},
  };
  // Letters are judged from the left, so "pxxxr" is refused for its p and not for the absent r.
  // After "eerie" the answer has just one e. "rxeye" has them in columns 2 and 4, and as 4 is
  // already found, the refusal names 2. "peaks" tells nothing about a second e, so "xexey" passes.
  for (auto [answer, first, second, refused] : cases) {
    SCOPED_TRACE(second);
    auto hard = Hiding(answer, {first, second}, PuzzlePlayMode::DailyHard);
    ASSERT_TRUE(hard.AttemptWord(first).Valid());
    // The copy shares the first attempt and differs only in its mode. That it accepts the second
    // word shows that the refusal comes from the hard rules and not from the word list.
    auto regular = hard;
    regular.PuzzlePlayMode = PuzzlePlayMode::Unlimited;
    EXPECT_TRUE(regular.AttemptWord(second).Valid());

    auto result = hard.AttemptWord(second);
    EXPECT_EQ(result.Valid() ? std::nullopt : std::optional(result), refused);
    // A refused guess costs nothing, so the count stays at 1.
    EXPECT_EQ(hard.AttemptNumber(), refused ? 1 : 2);
  }
}

// A digit selects that column, and "<" erases.
TEST(Password, TypingFillsTheGapsFirst) {
  struct {
    std::string_view Keys, Row;
    int Selected;
  } cases[] = {
      {"ABCDEF", "abcdf", 4}, {"2ABC", "  abc", 0},  {"AB<<<", "     ", 0},
      {"ABCDE<", "abcd ", 4}, {"ABC0X", "xbc  ", 1}, {"1AB0X", "xab  ", 3},
  };
  // Filling a gap moves on to the next gap, round the end if need be: "2ABC" ends on column 0.
  // Overwriting a letter moves just one column on, so "ABC0X" ends on 1 although the first gap is
  // 3. In a full row the selection stays on the last column, where F replaces E.
  for (auto [keys, row, selected] : cases) {
    auto puzzle = Hiding("apple", {});
    for (char key : keys) {
      if (key == '<')
        puzzle.EraseLetter();
      else if (IsDigit(key))
        puzzle.SelectColumn(key - '0');
      else
        puzzle.InputLetter(key);
    }
    auto typed = puzzle.CurrentAttemptLetters();
    std::ranges::replace(typed, PasswordPuzzle::EmptySlot, U' ');
    EXPECT_EQ(typed.ToString(), row) << keys;
    EXPECT_EQ(puzzle.SelectedColumn(), selected) << keys;
  }
}

TEST(Password, IsLostAfterSixGuessesAndWonWithASeventh) {
  auto puzzle = Hiding("apple", {"paper"});
  // An unknown word uses up no guess, and a move can be added only once the game is lost.
  EXPECT_EQ(puzzle.AttemptWord("xxxxx").ValidationResultType, InvalidWord);
  EXPECT_THROW(puzzle.AddAnotherMove(), std::logic_error);
  for (int guess = 0; guess < 6; guess++) ASSERT_TRUE(puzzle.AttemptWord("PAPER").Valid());
  EXPECT_TRUE(puzzle.Finished());
  EXPECT_FALSE(puzzle.Vitoria());

  puzzle.AddAnotherMove();
  EXPECT_TRUE(puzzle.AttemptWord("apple").Valid()) << "the answer counts though the word list lacks it";
  EXPECT_TRUE(puzzle.Vitoria());

  auto replayed = Hiding("apple", {});
  // Seven attempts are more than the usual six, so the replay works out for itself that one move
  // was added.
  replayed.SetAttemptsForPuzzleComplete(puzzle.WordsAttempted());
  EXPECT_EQ(replayed.MovesAdded(), 1);
  puzzle.SetAttemptsForPuzzleComplete(puzzle.WordsAttempted());
  EXPECT_EQ(puzzle.AttemptNumber(), 7) << "the puzzle just played has its guesses already";
}

TEST(Password, IsSharedWithoutItsLetters) {
  PasswordResult result;
  result.BasePuzzle = std::make_shared<PasswordPuzzle>(Hiding("apple", {}));
  result.Puzzle().SetAttemptsForPuzzleComplete({"paper", "apple"});
  EXPECT_EQ(ShareLines(result), (std::vector<std::string>{"2/6", "🟧 🟧 🟩 🟧 ⬛", "🟩 🟩 🟩 🟩 🟩", ""}));
}

TEST(Password, HintsRevealOnlyWhatIsUnknown) {
  std::mt19937 random;
  auto puzzle = Hiding("apple", {"paper"});
  ASSERT_TRUE(puzzle.AttemptWord("paper").Valid());
  // "paper" has already shown a, p and e of "apple", which leaves only l. A hint tells that a
  // letter is in the word but not where, hence WrongPlace.
  EXPECT_EQ(puzzle.PowerUpRevealLetter(random), U'l');
  EXPECT_EQ(puzzle.KnownLetters()[U'l'], LetterValidationState::WrongPlace);
  // The guess marked one p yellow and one green, and the better mark is kept.
  EXPECT_EQ(puzzle.KnownLetters()[U'p'], LetterValidationState::Correct);
  EXPECT_FALSE(puzzle.HasLettersToReveal());
}

}
