/*
 * Climbs word ladders from cold to warm, one changed letter a step, and checks the verdicts, the
 * step limits, the hint and the bonus. ColdToWarm builds the puzzle with a best path of four steps
 * and plays the given ones, each of which must be accepted. The tests go on from that ladder or
 * ask for its outcome.
 */
#include "mirel/games/tangle/TanglePuzzle.h"

#include "mirel/games/tangle/TangleGame.h"
#include "mirel/games/tangle/TangleService.h"
#include "mirel/play/completion/ResultPage.h"
#include "wire/config/PuzzleConfig.h"

namespace Mirel::Tangle {

namespace {

using enum TangleAttemptValidationState;
using Steps = std::vector<std::string>;

TanglePuzzle ColdToWarm(const Steps& steps = {}, PuzzlePlayMode mode = PuzzlePlayMode::DailyRegular) {
  TanglePuzzle puzzle;
  puzzle.PuzzlePlayMode = mode;
  puzzle.StartingWord = "cold";
  puzzle.FinishingWord = "warm";
  puzzle.OptimalPath = puzzle.StepsOver({"cord", "card", "ward", "warm"});
  puzzle.AddValidWords({"cold", "bold", "bald", "bard", "word", "worm"});
  for (auto& word : steps) EXPECT_EQ(puzzle.AttemptWord(word), Valid) << word;
  return puzzle;
}

}

TEST(Tangle, AHardLadderHasNoStepToSpare) {
  // The rows are one running game, each word judged against the last accepted one. bald changes
  // two letters of cold; BOLD, cold, cord and card use up as many steps as the best path has. An
  // unknown word is still reported as such when no step is left.
  struct {
    const char* Word;
    TangleAttemptValidationState Verdict;
  } cases[] = {
      {"cold", InvalidChangedLettersAmount},
      {"bald", InvalidChangedLettersAmount},
      {"colx", NotInDictionary},
      {"BOLD", Valid},
      {"cold", Valid},
      {"cord", Valid},
      {"card", Valid},
      {"carx", NotInDictionary},
      {"ward", MaximumAttemptReached},
  };
  auto puzzle = ColdToWarm({}, PuzzlePlayMode::DailyHard);
  for (auto [word, verdict] : cases) EXPECT_EQ(puzzle.AttemptWord(word), verdict) << word;
  EXPECT_TRUE(puzzle.ClearPreviousWord());
  EXPECT_EQ(puzzle.AttemptWord("word"), Valid);
}

TEST(Tangle, OtherLaddersEndAtThirtySteps) {
  auto puzzle = ColdToWarm();
  // The ladder ends on cold, so cord is a proper step and the limit alone refuses it.
  for (int step = 0; step < 30; step++) ASSERT_EQ(puzzle.AttemptWord(step % 2 ? "cold" : "bold"), Valid);
  EXPECT_EQ(puzzle.AttemptWord("cord"), MaximumAttemptReached);
}

TEST(Tangle, OnlyAShortWayThatArrivesIsOptimal) {
  EXPECT_TRUE(ColdToWarm({"cord", "word", "worm", "warm"}).OptimalSolution());
  EXPECT_FALSE(ColdToWarm({"bold", "bald", "bard", "ward", "warm"}).OptimalSolution());
  auto givenUp = ColdToWarm({"cord"});
  givenUp.GiveUp();
  EXPECT_FALSE(givenUp.OptimalSolution());
}

TEST(Tangle, AHintLeadsBeyondWhatThePlayerHasFound) {
  // The hint is the path word after the furthest one found, and applying it replaces the ladder
  // with the path up to there. ward is the third, so the last row gets all four words and wins.
  struct {
    Steps Ladder;
    int Revealed;
  } cases[] = {{{}, 1}, {{"bold"}, 1}, {{"cord", "word"}, 2}, {{"bold", "bald", "bard", "ward", "word"}, 4}};
  for (auto& [ladder, revealed] : cases) {
    auto puzzle = ColdToWarm(ladder);
    puzzle.PowerUpRevealBestTrackWord();
    puzzle.PowerUpApplyBestTrackRevealed();
    EXPECT_TRUE(std::ranges::equal(puzzle.WordsAttempted, puzzle.OptimalPath | std::views::take(revealed)));
    EXPECT_EQ(puzzle.Vitoria(), revealed == 4);
  }
}

TEST(Tangle, OnlyAShorterWayThanOursHasABonus) {
  Wire::PuzzleConfigModel config;
  TangleResult result;
  result.BasePuzzle = std::make_shared<TanglePuzzle>(ColdToWarm({"cord", "word", "worm", "warm"}));
  result.Vitoria = true;
  EXPECT_TRUE(BonusOf(result, {.Config = config, .Xp = 10}).Line.empty());
  // Four steps against a best path of four earned nothing; against five they do.
  result.Puzzle().OptimalPath = result.Puzzle().StepsOver({"bold", "bald", "bard", "ward", "warm"});
  EXPECT_FALSE(BonusOf(result, {.Config = config, .Xp = 10}).Line.empty());
}

}
