// What all games must do alike.
#include "drive/Finder.h"
#include "drive/Play.h"
#include "mirel/services/values/GameFacts.h"

namespace Drive {

namespace {

struct EveryGame : testing::TestWithParam<std::string> {
  void Do(std::initializer_list<std::string> lines) {
    for (const auto& line : lines) {
      // An ASSERT leaves only the function it stands in, so a failed Do would not stop the test
      // that called it. This check makes each later Do return at once, and the log ends at the
      // first line that failed.
      if (HasFatalFailure()) return;
      ASSERT_TRUE(Game.Do(line)) << line;
    }
  }
  void OpenDay(int day) { Do({"home", fmt::format("tap Day-{}", day), "open " + GetParam()}); }
  void OpenResultOfDay(int day) {
    Do({"home", fmt::format("tap Day-{}", day), "tap " + GetParam(), "tap Regular", "wait PuzzleComplete"});
  }
  void Lose() {
    Do({"lose"});
    // Not each lost game offers more mistakes, so Lose waits for whichever comes first, the offer
    // or the result, and turns the offer down only if it is there.
    auto isOffered = [] { return Finder::Reachable("MoreMistakesModalV2/GiveUp"); };
    ASSERT_TRUE(Game.WaitFor([&] { return isOffered() || Finder::ActiveScene() == "PuzzleComplete"; }));
    if (isOffered()) Do({"tap MoreMistakesModalV2/GiveUp", "tap Ok"});
    Do({"wait PuzzleComplete"});
  }

  Drive::Play Game{Arguments({"drive", "--content", "tests/drive/content", "--size", "270x480"})};
};

}

// One test, since getting to a game's first board takes longer than the rest.
TEST_P(EveryGame, PastDaysAreWonAndLostAndTheirResultsOpenAgain) {
  // Giving up counts only if the server hears of it.
  OpenDay(15);
  // The server comes back only after the kill, so this run can't report the giving up. Day 15 must
  // then open without the offer of more mistakes and can still be won.
  Do({"solve 1", "server off", "tap Back", "tap GiveUp", "tap Ok", "see \"Try again\"", "pause", "kill", "server on"});
  OpenDay(15);
  Do({"gone MoreMistakesModalV2", "solve", "wait PuzzleComplete", "expect Result = Solved!"});

  OpenDay(14);
  Do({"solve 1"});
  Lose();

  OpenResultOfDay(15);
  Do({"expect Result = Solved!"});
  OpenResultOfDay(14);
  Do({"expect Result = \"Not this time\""});
  // A game without this button passes with its result alone.
  if (Finder::Reachable("ShowSolution")) Do({"tap ShowSolution", "see SolutionBoard"});
}

// The mini stands for both crosswords.
static std::vector<std::string> GameNames() {
  std::vector<std::string> names;
  for (auto& game : AllGameFacts())
    if (game.Name != "crossword") names.emplace_back(game.Name);
  return names;
}
INSTANTIATE_TEST_SUITE_P(, EveryGame, testing::ValuesIn(GameNames()), [](const auto& game) { return game.param; });

}
