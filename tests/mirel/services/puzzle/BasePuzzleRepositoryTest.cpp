/*
 * Checks which begun puzzle the repository finds for a language, day and play mode. Puzzles are
 * saved straight to the database, then looked up through a repository opened for English.
 */
#include "mirel/services/puzzle/BasePuzzleRepository.h"

#include "mirel/games/sudoku/SudokuPuzzle.h"
#include "pelto/database/Single.h"
#include "tests/platform/TemporaryFolder.h"

namespace Mirel::Puzzle {

using Sudoku::SudokuPuzzle;
using enum PuzzlePlayMode;

TEST(BasePuzzleRepository, FindsWhatWasBegun) {
  TemporaryFolder folder;
  Database database(folder.Path);
  auto begin = [&](const char* language, DateTime date, PuzzlePlayMode mode) {
    auto puzzle = std::make_shared<SudokuPuzzle>();
    puzzle->Language = language;
    puzzle->Date = date;
    puzzle->PuzzlePlayMode = mode;
    Save(database, puzzle);
    return puzzle->Id;
  };
  // One minute before midnight shows that the day is compared and not the time.
  DateTime evening(2026, 5, 5, TimeSpan(23, 59, 0)), next(2026, 5, 6);
  begin("pt", evening, DailyRegular);
  begin("pt", next, Unlimited);
  auto hard = begin("en", evening, DailyHard);
  auto daily = begin("en", evening, DailyRegular);
  // A second puzzle of the same kind must not hide the first, whose id is expected below.
  begin("en", evening, DailyRegular);
  auto later = begin("en", next, DailyRegular);

  auto session = database.CreateSession();
  BasePuzzleRepository<SudokuPuzzle> puzzles(session, "en");
  EXPECT_EQ(puzzles.GetOnGoingDaily(evening.Date())->Id, daily);
  EXPECT_EQ(puzzles.GetOnGoingHard(evening.Date())->Id, hard);
  EXPECT_EQ(puzzles.GetOnGoingDaily(next)->Id, later);
  EXPECT_FALSE(puzzles.GetOnGoingHard(next));
  // The one unlimited puzzle is in pt, so it is not found here.
  EXPECT_FALSE(puzzles.GetOnGoingUnlimited());
  EXPECT_FALSE(puzzles.GetOnGoingPlayTest());
  // Unlike the lookups, this counts the pt puzzles as well.
  EXPECT_EQ(puzzles.GetAll().size(), 6);
}

}
