/*
 * Guesses at a question with three answers and checks how a guess is judged, which letters the
 * hints lay open, and how power-ups and bought moves count. After builds the puzzle and plays the
 * guesses, and BoardOf prints each answer as the player would see it, in the order the puzzle
 * keeps them.
 */
#include "mirel/games/consensus/ConsensusPuzzle.h"

namespace Mirel::Consensus {

namespace {

using enum AttemptResultEnum;

constexpr Wire::ConsensusConfigModel Limits{.MaxMistakes = 3,
                                            .MoreMistakes = 2,
                                            .MinSimilarityPercentage = 0.8,
                                            .LettersToShowByCorrectAnswer = 1,
                                            .LettersToShowByMistake = 1};

ConsensusPuzzle After(std::initializer_list<const char*> guesses) {
  ConsensusPuzzle puzzle;
  puzzle.Answers = {{{"pie", "pie"}, 9, {"cookies"}},
                    {{"cookie", "cookie"}, 25.5, {"biscuit"}},
                    {{"ice cream bar", "ice cream bar"}, 40}};
  // This puts the answers in falling order of share, so "ice cream bar" with 40 becomes index 0,
  // "cookie" 1 and "pie" 2. The indices in the tests below mean that order.
  puzzle.InitPuzzle(Limits);
  for (auto* guess : guesses) puzzle.AttemptWord(guess);
  return puzzle;
}

std::string BoardOf(const ConsensusPuzzle& puzzle) {
  std::string board;
  for (auto& answer : puzzle.Answers)
    board += (answer.Revealed ? answer.Resposta.R : answer.GetRevealedLetters()) + "|";
  return board;
}

}

// Each case starts after one mistake and two attempts. Repeating a found answer costs neither;
// repeating a wrong guess costs an attempt but no mistake. "cokie" is close enough to "cookie",
// while "pig" is too far from "pie".
TEST(ConsensusPuzzle, JudgesAGuess) {
  struct {
    const char* typed;
    AttemptResultEnum kind;
    std::optional<int> answer;
    int mistakes, attempts;
  } cases[] = {
      {"COOKIE", Correct, 1, 1, 3},
      {"cokie", Correct, 1, 1, 3},
      {"biscuit", Correct, 1, 1, 3},
      {"cookies", Correct, 2, 1, 3},  // another answer's form is closer
      {"ice cream bars", Repeated, 0, 1, 2},
      {"SOUP", RepeatedWrong, {}, 1, 3},
      {"pig", LetterRevealedAtWrongAttempt, {}, 2, 3},
  };
  for (auto [typed, kind, answer, mistakes, attempts] : cases) {
    SCOPED_TRACE(typed);
    auto puzzle = After({"soup", "ice cream bar"});
    auto result = puzzle.AttemptWord(typed);
    EXPECT_EQ(result.Kind, kind);
    EXPECT_EQ(result.Answer, answer);
    EXPECT_EQ(puzzle.CurrentMistakes, mistakes);
    EXPECT_EQ(puzzle.CurrentAttempt, attempts);
  }
}

// A mistake and a right answer both earn a hint, which goes to a different answer before one gets
// its second. In the last case the hint for "b" completes "pie", which then counts as revealed and
// is printed in its own spelling.
TEST(ConsensusPuzzle, SpreadsItsHints) {
  EXPECT_EQ(BoardOf(After({})), "I  |C|P|");
  EXPECT_EQ(BoardOf(After({"a"})), "I__ C____ B__|C|P|");
  EXPECT_EQ(BoardOf(After({"a", "b"})), "I__ C____ B__|Co____|P|");
  EXPECT_EQ(BoardOf(After({"a", "cookie"})), "I__ C____ B__|cookie|Pi_|");
  EXPECT_EQ(BoardOf(After({"a", "cookie", "b"})), "I__ C____ B__|cookie|pie|");
}

// With no letters bought, a hard answer shows nothing, and an easy one shows its first letter and
// a space for each further word, but no lengths. Spaces don't count as letters: four in "a café"
// are A, C, a and f.
TEST(ConsensusPuzzle, ShowsAHiddenAnswer) {
  struct {
    const char* text;
    bool hard;
    int letters;
    const char* shown;
  } cases[] = {
      {"ice cream", true, 0, ""},           {"ice cream", true, 1, "I__ _____"},  {"ice cream", false, 2, "Ic_ C____"},
      {"well-done", false, 0, "W "},        {"well-done", false, 1, "W___-D___"}, {"a café", true, 4, "A Caf_"},
      {"cat’s eye", false, 1, "C__’s ___"},
  };
  for (auto [text, hard, letters, shown] : cases) {
    ConsensusWord answer{.Resposta = {text, text}, .HardMode = hard};
    answer.RevealLetters(letters);
    EXPECT_EQ(answer.GetRevealedLetters(), shown);
    EXPECT_FALSE(answer.Revealed);
  }
}

TEST(ConsensusPuzzle, APowerUpCanWinAndIsNoAttempt) {
  auto puzzle = After({"cookie", "ice cream bar"});
  // Answer 0 has been found already, so this call is refused and doesn't add to PowerUpsUsed.
  EXPECT_EQ(puzzle.PowerUpRevealLetters(0, 3).Kind, Invalid);
  EXPECT_EQ(puzzle.PowerUpRevealLetters(2, 3).Kind, LetterRevealed);
  EXPECT_TRUE(puzzle.Vitoria());
  EXPECT_EQ(puzzle.PowerUpsUsed, 1);
  EXPECT_EQ(puzzle.CurrentAttempt, 2);
}

TEST(ConsensusPuzzle, WhatIsBoughtCanBeUsedWhateverTheLimitIsNow) {
  for (int limit : {3, 1}) {
    auto puzzle = After({"a", "b", "c"});
    puzzle.InitPuzzle({.MaxMistakes = limit, .MoreMistakes = 1});
    EXPECT_THROW(puzzle.AttemptWord("pie"), std::logic_error);
    // Three mistakes have been made, so the bought one has to raise the maximum to 4. With a limit
    // of 1, plain addition would give 2 and the game would stay finished.
    puzzle.AddAnotherMove();
    EXPECT_EQ(puzzle.MaximumMistakes(), 4);
    EXPECT_FALSE(puzzle.Finished());
  }
}

}
