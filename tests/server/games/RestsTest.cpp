// How soon a part of a puzzle comes again, in the shipped content. Players remember parts, not whole puzzles.
#include "server/games/connected/Plan.h"
#include "server/games/consensus/Questions.h"
#include "server/games/cryptogram/Sentences.h"
#include "server/games/rungle/Ladders.h"
#include "server/games/search/Themes.h"
#include "server/games/secretword/Plan.h"
#include "server/games/wordchain/Chains.h"
#include "server/puzzles/Cycle.h"
#include "tests/server/games/Year.h"

namespace Server {

namespace {

using Wire::PuzzleType;
using Parts = std::vector<std::string>;

// Days lie at most 365 apart within these 366, so a distance of Year means that a part never came
// again.
constexpr int Year = 366, HalfAYear = 183, Week = 7;
// A fixed start keeps the results the same whenever the test is run.
const Day First = DayOf(DateTime(2027, 1, 1));

// A group is known by its theme alone, so the same theme with other words would count as a return.
Parts GroupsOf(Order& order) {
  Parts groups;
  for (const auto& row : order.Content.Load<Connected::Plan>(order.Language).For(order).Rows)
    groups.push_back(row.Group->Theme);
  return groups;
}

// The themes are joined in the order of the rows, which is therefore part of what makes a board.
Parts BoardOf(Order& order) { return {fmt::format("{}", fmt::join(GroupsOf(order), "; "))}; }

Parts ThemeOf(Order& order) { return {order.Content.Load<SecretWord::Plan>(order.Language).For(order).Theme->Title}; }

// The title belongs to the secret, so one word under two themes counts as two secrets.
Parts SecretOf(Order& order) {
  auto [theme, key] = order.Content.Load<SecretWord::Plan>(order.Language).For(order);
  return {fmt::format("{}: {}", theme->Title, key)};
}

Parts ChainOf(Order& order) {
  return {fmt::format("{}", fmt::join(order.Content.Load<WordChain::Chains>(order.Language).For(order), "-"))};
}

// Three words in a row, whichever way the ladder leads.
Parts RunsOf(Order& order) {
  auto ladder = order.Content.Load<Rungle::Ladders>(order.Language).For(order);
  std::vector words{ladder.Start};
  for (const auto& rung : ladder.Rungs) words.push_back(rung.Word);
  Parts runs;
  for (std::size_t last = 2; last < words.size(); ++last) {
    // The outer words are put in order, so CAT COT DOT and DOT COT CAT both become "CAT COT DOT".
    // low and high refer into words, which must not change while they are in use.
    auto [low, high] = std::minmax(words[last - 2], words[last]);
    runs.push_back(fmt::format("{} {} {}", low, words[last - 1], high));
  }
  return runs;
}

// Of a game that has one part in each puzzle, and takes them in turn.
template <class Stock>
Parts TurnIn(Order& order) {
  // The part is named by its place in the stock, so two entries with the same text would count as
  // different.
  return {fmt::format("{}", TurnOf(order, int(order.Content.Load<Stock>(order.Language).All.size())))};
}

struct Rests : testing::TestWithParam<std::filesystem::path> {
  // Builds the order for one slot and lets partsOf name the parts of its puzzle. The language is
  // the name of the folder under test.
  Parts PartsOf(Parts (*partsOf)(Order&), Slot slot, Day today) const {
    // Shared by all calls, because a run asks for thousands of puzzles and the content doesn't
    // change between them.
    static const Content content(ASSETS "/server");
    // The random numbers depend only on mode and number, so a slot has the same ones in each run.
    // Daily puzzles have their day as number.
    Order order{.Slot = slot,
                .Language = GetParam().filename(),
                .Content = content,
                .Random = Random(fmt::format("{}/{}", int(slot.Mode), slot.Number)),
                .Today = today};
    return partsOf(order);
  }
};

}

// For somebody who plays all daily puzzles for a year, and for half a year some unlimited ones a day.
TEST_P(Rests, AreLongEnough) {
  struct {
    const char* Name;
    PuzzleType Game;
    Parts (*PartsOf)(Order&);
    int BetweenDaily, FromDailyToUnlimited;  // days, at least
    int BetweenUnlimited;                    // puzzles, at least
    int PercentInAWeek;                      // that return so soon at three unlimited puzzles a day, at most
  } cases[] = {
      {"a board", PuzzleType::Connected, BoardOf, 100, 30, 22, 0},
      {"a group", PuzzleType::Connected, GroupsOf, 21, 2, 2, 16},
      {"a question", PuzzleType::Consensus, TurnIn<Consensus::Questions>, 50, 14, 33, 0},
      {"a sentence", PuzzleType::Cryptogram, TurnIn<Cryptogram::Sentences>, 120, 40, 63, 0},
      {"a theme of Search", PuzzleType::Search, TurnIn<Search::Themes>, 38, 12, 22, 0},
      {"a theme of SecretWord", PuzzleType::SecretWord, ThemeOf, 21, 3, 10, 60},
      {"a secret", PuzzleType::SecretWord, SecretOf, Year, 30, 63, 0},
      {"a chain", PuzzleType::WordChain, ChainOf, 90, 100, 63, 0},
  };
  for (const auto& [name, game, partsOf, betweenDaily, fromDaily, betweenUnlimited, percentInAWeek] : cases) {
    SCOPED_TRACE(name);
    std::map<std::string, std::vector<Day>> dailyUses;
    int daily = Year;
    // Both modes write to the same uses, so a part that is in the regular and the hard puzzle of
    // one day has a distance of 0.
    for (Day day = First; day < First + Year; ++day)
      for (auto mode : {Mode::Regular, Mode::Hard})
        for (const auto& part : PartsOf(partsOf, {game, mode, day}, day)) {
          auto& uses = dailyUses[part];
          // The days come in rising order, so the last use is the nearest one before.
          if (!uses.empty()) daily = std::min(daily, day - uses.back());
          uses.push_back(day);
        }
    EXPECT_GE(daily, betweenDaily);

    for (int perDay : {1, 3}) {
      std::map<std::string, int> lastNumbers;
      int apart = Year, nearest = Year, parts = 0, partsInAWeek = 0;
      for (int number = 0; number < HalfAYear * perDay; ++number) {
        // At three a day the numbers 0 to 2 fall on the first day and 3 to 5 on the second.
        Day today = First + number / perDay;
        for (const auto& part : PartsOf(partsOf, {game, Mode::Unlimited, number}, today)) {
          // Daily uses before and after today count alike. A part that no daily puzzle had gets an
          // empty list here and leaves nearest as it is.
          for (Day use : dailyUses[part]) nearest = std::min(nearest, std::abs(use - today));
          auto [last, isNew] = lastNumbers.try_emplace(part, number);
          // For a known part the new number takes the place of the old one, and the difference
          // tells how many puzzles ago it came. A new part gets Year, which is too large to count
          // as a return within a week.
          int puzzles = isNew ? Year : number - std::exchange(last->second, number);
          apart = std::min(apart, puzzles);
          ++parts;
          // At three a day a week is 21 puzzles, so a part that returns after 20 counts and one
          // after 21 doesn't.
          if (puzzles < Week * perDay) ++partsInAWeek;
        }
      }
      EXPECT_GE(nearest, fromDaily) << perDay << " a day";
      EXPECT_GE(apart, betweenUnlimited) << perDay << " a day";
      // The share is taken of all parts seen, not of puzzles, as a board with several groups adds
      // several parts.
      EXPECT_LE(100.0 * partsInAWeek / parts, percentInAWeek) << perDay << " a day";
    }
  }
}

TEST_P(Rests, OfThreeRungsInARow) {
  std::map<std::string, Day> lastUses;
  for (Day day = First; day < First + Year; ++day)
    for (auto mode : {Mode::Regular, Mode::Hard})
      for (const auto& run : PartsOf(RunsOf, {PuzzleType::Rungle, mode, day}, day)) {
        // Regular and hard ladders share the map, so they may not have a run in common within 30
        // days either.
        auto [last, isNew] = lastUses.try_emplace(run, day);
        if (!isNew) { EXPECT_GE(day - std::exchange(last->second, day), 30) << run; }
      }
}

// One set of tests for each language folder that has phrases. The folder's name ends the test's
// name, where GoogleTest takes only letters, digits and underscores.
INSTANTIATE_TEST_SUITE_P(, Rests, testing::ValuesIn(FoldersWith("phrases.txt")),
                         [](const auto& folder) { return folder.param.filename().string(); });

}
