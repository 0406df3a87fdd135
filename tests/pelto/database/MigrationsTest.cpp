/*
 * Runs the database migrations on small hand-made stores and compares the resulting documents as
 * JSON text. The fixture opens a plain database, fills stores with Store and reads them back with
 * Documents. Tests of the whole chain note a version with StoreVersion and call Old.Migrate, which
 * decides what is due. Tests of a single step call Run, mostly twice, because a step has to leave
 * its own result as it is.
 */
#include "pelto/database/Migrations.h"

#include "tests/platform/TemporaryFolder.h"

namespace Pelto {

struct MigrationsTest : testing::Test {
  TemporaryFolder Folder;
  Database Old{Folder.Path, false};

  // What a store holds, as a list without identifiers and blanks: easy to read beside what is expected.
  std::string Documents(std::string_view store) const {
    auto documents = Old.GetCollection(store).ToList();
    // Store gives random identifiers, which could not be compared with a fixed text.
    for (auto& document : documents) document.erase("Id");
    return Json(documents).dump();
  }

  // Takes the documents by value, because it adds an Id to those that have none before it passes
  // them on.
  void Store(std::string_view store, std::vector<Json> documents) const {
    for (auto& document : documents)
      if (!document.contains("Id")) document["Id"] = Guid::Random().ToString();
    Old.GetCollection(store).UpdateInsertAndRemoveDocuments(documents);
  }

  void StoreVersion(int version) const {
    Store(DatabaseVersion::StoreName, {{{"Id", Guid().ToString()}, {"Version", version}}});
  }

  void Run(int version) const {
    // Calls the step directly, so the stored version is neither asked nor changed. The version has
    // to be one of AllMigrations, as the result of the search is used at once.
    std::ranges::find(AllMigrations(), version, &DatabaseMigration::Version)->Migrate(Old);
  }
};

TEST_F(MigrationsTest, ANewDatabaseHasTheNewestLayout) {
  Old.Migrate(AllMigrations());
  EXPECT_EQ(Documents(DatabaseVersion::StoreName), R"([{"Version":34,"_t":"DatabaseVersion"}])");
  // After a migration that succeeded, the same Database refuses another.
  EXPECT_THROW(Old.Migrate(AllMigrations()), std::logic_error);
}

TEST_F(MigrationsTest, RunsTheStepsThatAreDue) {
  // Static, so that the inner lambda can use it without capturing it and needs to keep only its
  // version.
  static std::vector<int> ran;
  auto step = [](int version) {
    return DatabaseMigration{version, [version](const Database&) { ran.push_back(version); }};
  };
  StoreVersion(2);
  // The stored version is 2, so step 3 runs. Step 2 after it breaks the ascending order, and step
  // 5 is not reached.
  EXPECT_THROW(Old.Migrate(std::vector{step(3), step(2), step(5)}), std::logic_error);
  EXPECT_EQ(ran, std::vector{3});

  // Version 3 was noted before the exception, so this call runs only 4 and 5. That ran holds a
  // single 3 proves it.
  Old.Migrate(std::vector{step(2), step(3), step(4), step(5)});
  EXPECT_EQ(ran, (std::vector{3, 4, 5}));
}

TEST_F(MigrationsTest, AnOldDatabaseComesUpToDate) {
  Store("Tav.Mirel.Domain.Settings", {{{"FinishedFirstOnboarding", true}, {"TimerOn", true}, {"AudioOn", false}}});
  Store("Tav.Mirel.Domain.Flame.PlayerFlameDomain", {{{"Streak", 12}}});
  Store("Tav.Mirel.Domain.Sudoku.SudokuPuzzle", {{{"Date", "2020-01-01T00:00:00"}}});
  StoreVersion(1);
  Old.Migrate(AllMigrations());

  // The chain takes away the onboarding and timer values, adds the three colour values and keeps
  // AudioOn as the player had it.
  EXPECT_EQ(Documents("Tav.Mirel.Domain.Settings"),
            R"([{"AudioOn":false,"ColorManuallyChanged":false,"DarkModeOn":false,"HighContrastOn":false}])");
  EXPECT_EQ(Documents("Tav.Mirel.Domain.Flame.PlayerFlameDomain"), R"([{"Streak":12,"LatestStreak":-1}])");
  EXPECT_EQ(Documents("Tav.Mirel.Domain.Sudoku.SudokuPuzzle"), "[]");
  EXPECT_EQ(Documents(DatabaseVersion::StoreName), R"([{"Version":34,"_t":"DatabaseVersion"}])");
}

// The program may end after a step and before its version is noted.
TEST_F(MigrationsTest, StepsCanBeRepeated) {
  struct {
    int version;
    const char* store;
    Json before;
    const char* after;
  } cases[] = {
      {2,
       "Config.Config",
       {{"Puzzle", {{"SubscriberPuzzleBuffer", 5}, {"SubscriberPuzzleThreshold", 2}}}},
       R"([{"Puzzle":{"PuzzleBufferSize":5,"PuzzleBufferThreshold":2}}])"},
      {9,
       "ReviewInfo",
       {{"RateUsShown", true}},
       R"([{"OldUser":true,"RateUsShown":false,"PuzzlesPlayed":0,"RateUsRequestedOnce":false}])"},
      {9, "Settings", {{"A", 1}}, R"([{"A":1,"ColorInitialized":false,"DarkModeOn":false,"HighContrastOn":false}])"},
      {10,
       "Settings",
       {{"ColorInitialized", true}, {"DarkModeOn", true}, {"HighContrastOn", true}},
       R"([{"ColorManuallyChanged":false,"DarkModeOn":false,"HighContrastOn":false}])"},
      {11, "Flame.PlayerFlameDomain", {{"Streak", 3}}, R"([{"Streak":3,"LatestStreak":-1}])"},
  };
  for (const auto& [version, name, before, after] : cases) {
    auto store = fmt::format("Tav.Mirel.Domain.{}", name);
    // Two of the cases use the Settings store, so each begins with an empty one.
    Old.GetCollection(store).Clear();
    Store(store, {before});
    Run(version);
    EXPECT_EQ(Documents(store), after) << version;
    // The second run gets the output of the first as its input and must not change it.
    Run(version);
    EXPECT_EQ(Documents(store), after) << version << " again";
  }
}

TEST_F(MigrationsTest, TutorialProgressCountsInHundreds) {
  // Multiples of ten from 0 to 90 are multiplied by ten, so 90 becomes 900. Values between them,
  // such as 15, and 100 itself go back to 0.
  for (auto [before, after] : {std::pair{10, 100}, {90, 900}, {0, 0}, {15, 0}, {95, 0}, {100, 0}}) {
    Old.GetCollection("Tav.Mirel.Domain.Statistics.PlayerStatistics").Clear();
    Store("Tav.Mirel.Domain.Statistics.PlayerStatistics", {{{"TutorialProgress", before}}});
    Run(2);
    EXPECT_EQ(Documents("Tav.Mirel.Domain.Statistics.PlayerStatistics"),
              fmt::format(R"([{{"TutorialProgress":{}}}])", after));
  }
}

TEST_F(MigrationsTest, MiniCrosswordsMoveAndTheLatestPuzzlesStay) {
  auto puzzle = [](int day, bool mini) {
    return Json{{"Date", fmt::format("2024-01-{:02}T00:00:00", day)}, {"IsMini", mini}};
  };
  // Seven large puzzles, of which the five latest stay, and one mini, which moves to its own store
  // although it has the latest date of them all.
  Store("Tav.Mirel.Domain.CrosswordPuzzle.CrosswordPuzzle",
        {puzzle(7, false), puzzle(6, false), puzzle(5, false), puzzle(9, true), puzzle(4, false), puzzle(3, false),
         puzzle(2, false), puzzle(1, false)});
  for (int run = 0; run < 2; ++run) {
    Run(26);
    auto store = [&](const char* name) {
      return Old.GetCollection(std::string("Tav.Mirel.Domain.CrosswordPuzzle.") + name).ToList();
    };
    std::string days;
    for (const auto& kept : store("CrosswordPuzzle")) {
      // Character 9 is the last digit of the day: the 7 in 2024-01-07. The string so shows which
      // puzzles were kept and in which order.
      days += kept.at("Date").get<std::string>()[9];
      EXPECT_EQ(kept.at("Date"), kept.at("LastTimeOpened"));
      EXPECT_FALSE(kept.contains("IsMini"));
    }
    EXPECT_EQ(days, "76543");
    // The second run finds no mini in the old store and must neither lose nor double the one that
    // has moved.
    EXPECT_EQ(store("CrosswordPuzzleMini").size(), 1u);
  }
}

TEST_F(MigrationsTest, EventsKeepTheirParametersByName) {
  constexpr auto events = "Tav.Pelto.Analytics.Domain.AnalyticsEvent";
  // The parameters start as a list of names and values. The step turns it into one object with the
  // names as keys.
  Store(events, {{{"Name", "ad"}, {"Parameters", {{{"Name", "seconds"}, {"Value", {{"Value", "5"}}}}}}}});
  for (int run = 0; run < 2; ++run) {
    Run(34);
    EXPECT_EQ(Documents(events), R"([{"Name":"ad","_parameters":{"seconds":{"Value":"5"}}}])");
  }
}

TEST_F(MigrationsTest, DamagedEventsAreDropped) {
  auto store = Old.GetCollection("Tav.Pelto.Analytics.Domain.AnalyticsEvent");
  // Written past the database, since a store would not accept this: two whole documents, an empty
  // line and one that was cut off.
  std::ofstream(store.FileName) << "{\"Id\":1}\n\n{\"Id\":\n{\"Id\":2}\n";
  Run(3);
  EXPECT_EQ(store.ToList().size(), 2u);
}

}
