/*
 * Calls the analytics service's report methods and compares the events that come out with expected
 * texts or fields. One call may produce several events, or none, so the tests look at the whole
 * list. Taking the events empties it for the next step.
 */
#include "mirel/services/analytics/MirelAnalyticsService.h"

#include "mirel/services/values/CoinsSinkType.h"
#include "mirel/services/values/MemberName.h"
#include "platform/time/WallClock.h"
#include "tests/LoggedExceptions.h"
#include "tests/mirel/PlainPuzzle.h"
#include "tests/mirel/Reported.h"
#include "wire/Flame.h"
#include "wire/Prizes.h"

namespace Mirel::Analytics {

using Texts = Reported::Texts;

// The order of the members matters: Events is built on World, and Report refers to the service
// inside Events.
struct EventsTest : testing::Test {
  ServiceWorld World;
  Reported Events{World};
  MirelAnalyticsService& Report = Events.Service;
  PlainPuzzle HardSudoku{PuzzleType::Sudoku, PuzzlePlayMode::DailyHard};
};

TEST_F(EventsTest, APuzzleTellsHowItEndedAndHowOldItIs) {
  struct {
    bool Victory, GaveUp;
    int Code;
  } endings[] = {{true, true, 0}, {false, false, 1}, {false, true, 2}};
  HardSudoku.Date = WallClock::Today();
  // Victory outweighs giving up, so the first row has code 0. Giving up turns a loss from 1 into
  // 2.
  for (auto [victory, gaveUp, code] : endings) {
    Report.puzzle_complete(HardSudoku,
                           {.TimeSpent = TimeSpan::FromSeconds(79.6), .Victory = victory, .GaveUp = gaveUp});
    EXPECT_EQ(Events.All().at(0).Find("is_success")->LongValue, code);
    // 79.6 seconds are cut to 79, not rounded to 80.
    EXPECT_EQ(Events.All().at(0).Find("time_elapsed")->Value, "79");
    EXPECT_EQ(Events.Take().size(), 1u);
  }

  // A puzzle from an earlier day adds an event with its age in days; today's puzzle above gave a
  // single event.
  HardSudoku.Date = WallClock::Today().AddDays(-3);
  Report.puzzle_complete(HardSudoku, {});
  EXPECT_EQ(Events.Take().back(), "previous_puzzle 3 sudoku_hard hard_mode");
}

TEST_F(EventsTest, MilestonesGoToAttributionToo) {
  // DailyStar below logs this exception when it can't build the purchase event. It must not reach
  // the caller or hold back star_1.
  AllowException("The value of the first star is not reported");
  DateTime day(2024, 3, 5, {}, DateTimeKind::Utc);
  Report.DailyGoal(day, 4);
  Report.DailyGoal(day, 5);
  // The events are goal, goal and check_5: the call with 4 adds no check event, and of the last
  // two only check_5 goes to attribution.
  EXPECT_FALSE(Events.All().at(1).SendToAppsflyer);
  EXPECT_TRUE(Events.All().at(2).SendToAppsflyer);
  std::string goal = "dailygoal 2024-03-05T00:00:00.0000000Z";
  EXPECT_EQ(Events.Take(), (Texts{goal, goal, "check_5"}));

  // This world lacks all that the first star's purchase event needs.
  EXPECT_NO_THROW(Report.DailyStar(day, 1, 6));
  EXPECT_EQ(Events.Take().back(), "star_1");
}

TEST_F(EventsTest, CoinsTellWhereTheyComeFromAndGo) {
  // Coins from the piggy bank leave no event here, so the list below starts with the prize, whose
  // 50 are doubled to 100.
  Report.currency_received(Wire::ReceivableSourceId::PiggyBank, 5);
  Report.currency_received(Wire::PrizeType::Estrela, 50, /*doubled=*/true);
  Report.currency_spent(Coins::CoinsSinkType::SudokuHint, 100, &HardSudoku);
  EXPECT_EQ(Events.Take(), (Texts{"currency_received Estrela 100", "currency_spent   0 coin SudokuHint_hard 100"}));

  Report.RecoverFlame(/*triedToReject=*/true, CostType::Coins, 400, 2);
  auto events = Events.Take();
  // The last argument, 2, shows up both in the name of what the coins went to and in the modal's
  // event.
  EXPECT_EQ(events.at(1), "currency_spent   0 coin recover_flame_2 400");
  EXPECT_EQ(events.at(2), "modal_recover_flame_done True 2");
}

TEST_F(EventsTest, TheFlameTellsWhatBecameOfIt) {
  using enum Wire::FlameState;
  struct {
    Wire::FlameState From, To;
    std::string Words;
  } cases[] = {{Fraca, Media, "media aumentou"},
               {Forte, Forte, "forte manteve"},
               {Media, Fraca, "fraca diminuiu"},
               {Fraca, Unknown, "apagada apagou"}};
  // The word for the state comes from the new one, the verb from comparing both. Unknown is told
  // as a flame gone out, so Fraca to Unknown reads "apagou" and not "diminuiu".
  for (const auto& [from, to, words] : cases) {
    Report.modal_streak_appeared(7, from, to);
    EXPECT_EQ(Events.Take(), Texts{"modal_streak_appeared 7 " + words});
  }
}

TEST(MemberName, IsTheNameOrElseTheNumber) {
  EXPECT_EQ(MemberName(TabPageIdentifier::MissionsCollection), "MissionsCollection");
  // A number cast to the enum still finds its name if it has one.
  EXPECT_EQ(MemberName(Coins::CoinsSinkType(49)), "WordChainMoreMove");
  EXPECT_EQ(MemberName(CostType(1)), "1");
  EXPECT_EQ(MemberName(CostType(-1)), "-1");
}

}
