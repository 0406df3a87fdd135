/*
 * Checks the shipped packs of crossword grids against the bank of words and clues they were made
 * from, and then the packer and the stems by themselves. The fixture loads the pack and the bank
 * of one folder, and WordsOn turns a grid into indices into the bank. The tests walk through the
 * days in order and compare these indices, to see how soon words, clues and stems come back.
 */
#include "grids/Packer.h"

#include "platform/text/Utf.h"
#include "server/games/crossword/ClueTurns.h"
#include "tests/server/games/Year.h"

namespace Grids {

namespace {

constexpr int Week = 7, ThreeWeeks = 21, Month = 31;

struct ShippedPack : testing::TestWithParam<std::filesystem::path> {
  // The words of a grid, by their place in the bank.
  std::vector<int> WordsOn(int day, Kind kind) const {
    std::vector<int> words;
    auto grid = Pack.On(day, kind);
    for (const auto& entry : grid.Entries()) {
      const auto* word = Bank.Find(grid.WordAt(entry));
      // A word without a place in the bank has no index that could be returned, so the test ends
      // here with a hint on what to run.
      if (!word) throw std::runtime_error(ToUtf8(grid.WordAt(entry)) + " has left the bank: run \"crosswords\"");
      words.push_back(int(word - Bank.Words.data()));
    }
    return words;
  }
  // Words of the shortest length have a rest of their own, taken from the recipe, and their clues
  // aren't checked.
  bool IsShort(int word) const { return Bank.Words[word].Word.size() == ClueBank::Shortest; }

  const Crossword::Pack Pack{GetParam()};
  const ClueBank Bank{GetParam()};
};

}

// Also from the last days to the first.
TEST_P(ShippedPack, RestsItsWordsAndTheirClues) {
  int shortRest = Recipe(GetParam()).RestDays, days = int(Pack.Days.size());
  ClueTurns turns(GetParam());
  // Daily and other grids are judged apart, so a word may stand in both on the same day.
  for (bool isDaily : {true, false}) {
    std::map<int, int> lastUses;
    std::map<std::pair<int, int>, int> lastClues;
    int uses = 0, repeatedClues = 0;
    // Goes a month past the last day, which is how the step from the end of the pack to its
    // beginning is covered.
    for (int day = 0; day < days + Month; ++day)
      for (int kind = 0; kind < KindCount; ++kind) {
        if (IsDaily(Kind(kind)) != isDaily) continue;
        for (std::size_t entry = 0; int word : WordsOn(day, Kind(kind))) {
          // Clues are matched to words by their order in the grid, so the counter has to advance
          // for short words too.
          int clue = turns.On(day, Kind(kind))[entry++];
          auto [last, isNew] = lastUses.try_emplace(word, day);
          // A new word counts as rested for the whole pack. Otherwise today replaces the last day:
          // a word used on day 3 and again on day 12 has rested 9, which is more than a week.
          int rest = isNew ? days : day - std::exchange(last->second, day);
          ASSERT_GT(rest, IsShort(word) ? shortRest : Week) << ToUtf8(Bank.Words[word].Word) << " on day " << day;

          if (IsShort(word)) continue;
          ++uses;
          auto [lastClue, isNewClue] = lastClues.try_emplace({word, clue}, day);
          // A clue that returns after 20 days is a repeated one, after 21 it isn't. Some repeats
          // are allowed, as long as they stay below one in a hundred uses.
          if (!isNewClue && day - std::exchange(lastClue->second, day) < ThreeWeeks) ++repeatedClues;
        }
      }
    EXPECT_LT(100.0 * repeatedClues / uses, 1);
  }
}

TEST_P(ShippedPack, HasNoTwoFormsOfAWordInAGrid) {
  auto stems = StemsOf(Bank, GetParam());
  for (int day = 0; day < std::ssize(Pack.Days); ++day)
    for (int kind = 0; kind < KindCount; ++kind) {
      std::set<std::string> seen;
      for (int word : WordsOn(day, Kind(kind)))
        EXPECT_TRUE(seen.insert(stems[word]).second) << Bank.Words[word].Shown << " on day " << day;
    }
}

TEST_P(ShippedPack, HasNewWordsInEachLargeGrid) {
  constexpr int MostSharedInAMonth = 2, MostSharedWithTheLast = 1;
  // A regular grid may share two words with any one grid of the 31 days before it, an unlimited
  // one a single word with that of the day before.
  for (auto [kind, distance, most] :
       {std::tuple{Kind::Regular, Month, MostSharedInAMonth}, std::tuple{Kind::Unlimited, 1, MostSharedWithTheLast}}) {
    std::map<int, std::vector<int>> uses;
    for (int day = 0; day < std::ssize(Pack.Days); ++day) {
      std::map<int, int> shared;
      for (int word : WordsOn(day, kind)) {
        // Counts the words in common for each earlier day, before today is added to the days of
        // this word.
        for (int other : uses[word])
          if (day - other <= distance) ++shared[other];
        uses[word].push_back(day);
      }
      for (auto [other, count] : shared) EXPECT_LE(count, most) << "days " << other << " and " << day;
    }
  }
}

INSTANTIATE_TEST_SUITE_P(, ShippedPack, testing::ValuesIn(Server::FoldersWith(Pack::FileName)),
                         [](const auto& folder) { return folder.param.filename().string(); });

TEST(Packer, ReplacesAGridWhoseWordHasLeftTheBank) {
  std::filesystem::path english = ASSETS "/server/en";
  Pack pack(english);
  auto& mini = pack.Days.front()[int(Kind::Mini)];
  // Replaces a good grid by words that aren't in the bank. The reference leads into the pack, so
  // it also shows what the packer puts there.
  mini = "##QQQ #QQQQ QQQQQ QQQQ# QQQ##";

  Packer packer(pack, english);
  EXPECT_TRUE(packer.Lacks(0, Kind::Mini));
  EXPECT_FALSE(packer.Lacks(0, Kind::Hard));
  packer.Make(0, Kind::Mini);
  EXPECT_FALSE(packer.Lacks(0, Kind::Mini));
  EXPECT_FALSE(mini.contains('Q') && mini.contains("QQQ"));
}

TEST(Stems, AreTheSameForTheFormsOfAWord) {
  struct {
    const char *Language, *First, *Second;
  } cases[] = {{"es", "AMIGO", "AMIGA"}, {"es", "OLÍAS", "OLÍAN"}, {"it", "AMO", "AMAVA"}, {"ru", "ИКАЛ", "ИКАТЬ"},
               {"ru", "ОТЕЛЬ", "ОТЕЛИ"}, {"fr", "ÉLUE", "RÉÉLU"},  {"en", "EATEN", "ATE"}};
  for (auto [language, first, second] : cases) {
    auto folder = fmt::format(ASSETS "/server/{}", language);
    ClueBank bank(folder);
    // The bank keeps just these two words, so the stems come back in the same order. The folder
    // still tells the language.
    bank.Words = {{.Shown = first}, {.Shown = second}};
    auto stems = StemsOf(bank, folder);
    EXPECT_EQ(stems[0], stems[1]) << first;
  }
}

}
