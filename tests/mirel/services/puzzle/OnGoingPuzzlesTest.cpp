/*
 * Checks how begun puzzles are kept, resumed and dropped. Opening hands in a fresh puzzle from the
 * server and gives back the stored progress if it is the same puzzle; saving records each move.
 * The tests reopen puzzles to see what was kept.
 */
#include "mirel/services/puzzle/OnGoingPuzzles.h"

#include <sys/inotify.h>
#include <unistd.h>

#include "mirel/games/sudoku/SudokuPuzzle.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Mirel::Puzzle {

using Sudoku::SudokuPuzzle;

struct OnGoing : testing::Test {
  ServiceWorld World;
  OnGoingPuzzles<SudokuPuzzle> Puzzles{World.Utils.Database};
  // Goes up with each opening, so that the opening times differ and follow the order of calls.
  int Minute = 0;
  Guid Signature = Guid::One;

  std::shared_ptr<SudokuPuzzle> Open(int day, const char* serverId = "first", std::string language = "en") {
    auto fresh = std::make_shared<SudokuPuzzle>();
    // The same arguments give the same id, so a second call reopens the puzzle, while another
    // serverId stands for a new one.
    fresh->PuzzleId = Guid::FromName(Guid::One, fmt::format("{}/{}/{}", serverId, day, language));
    fresh->Assinatura = Signature;
    fresh->Date = DateTime(2026, 5, 1).AddDays(day);
    fresh->Language = language;
    fresh->PuzzlePlayMode = PuzzlePlayMode::DailyRegular;
    fresh->LastTimeOpened = DateTime(2026, 6, 1) + TimeSpan(0, Minute++, 0);
    return World.Wait(Puzzles.Open(fresh, language));
  }
  void Play(int day, int moves, std::string language = "en") {
    auto puzzle = Open(day, "first", language);
    // Goes on from the stored count, so a puzzle already at 30 gets no further moves from
    // Play(day, 30).
    while (puzzle->NumerosPreenchidos < moves) {
      puzzle->NumerosPreenchidos++;
      Puzzles.Save(*puzzle);
    }
  }
};

TEST_F(OnGoing, TheLastMoveIsWhatComesBack) {
  Play(1, 30);
  EXPECT_EQ(Open(1)->NumerosPreenchidos, 30);
  EXPECT_EQ(Open(1, "first", "pt")->NumerosPreenchidos, 0);
  EXPECT_EQ(Open(1, "the server's new one")->NumerosPreenchidos, 0);
  // The new puzzle took the old one's place for that day and language, so the old progress is
  // gone.
  EXPECT_EQ(Open(1)->NumerosPreenchidos, 0);
}

// A player types faster than a slow disk writes, and a power cut takes all that still waits.
TEST_F(OnGoing, MovesDontWaitInLine) {
  auto puzzle = Open(1);
  auto& database = *World.Utils.Database;
  // Counts the files created in the database folder. Without IN_NONBLOCK a read with no events
  // would hang.
  int writes = ::inotify_init1(IN_NONBLOCK);
  ::inotify_add_watch(writes, database.RootPath.c_str(), IN_CREATE);
  {
    // Holding the lock keeps writes from finishing while a hundred moves are saved.
    auto busy = database.LockCollection(database.CollectionName(SudokuPuzzle::StoreName));
    for (int move = 1; move <= 100; ++move) {
      puzzle->NumerosPreenchidos = move;
      Puzzles.Save(*puzzle);
    }
  }
  EXPECT_EQ(Open(1)->NumerosPreenchidos, 100);

  // Room for a hundred events with names of the greatest length.
  char events[100 * (sizeof(inotify_event) + NAME_MAX)];
  auto size = ::read(writes, events, sizeof(events));
  ::close(writes);
  int written = 0;
  // Events vary in size: a fixed head, then a name of len bytes.
  for (auto at = events; at < events + size; at += sizeof(inotify_event) + reinterpret_cast<inotify_event*>(at)->len)
    ++written;
  EXPECT_LE(written, 3);  // what was being written, what came meanwhile, and the opening
}

TEST_F(OnGoing, IsSentBackAsTheServerSignsItNow) {
  Play(1, 30);
  Signature = Guid::Random();
  auto puzzle = Open(1);
  EXPECT_EQ(puzzle->NumerosPreenchidos, 30);
  EXPECT_EQ(puzzle->Assinatura, Signature);
}

TEST_F(OnGoing, TheOneOpenedLongestAgoMakesRoomWhateverTheClockSays) {
  const int limit = int(Puzzles.OngoingPuzzlesLimit);
  for (int day = 0; day <= limit; ++day) {
    // The clock jumps back almost seven days (10,000 minutes), so later openings carry earlier
    // times.
    if (day == limit / 2) Minute = -10'000;
    Play(day, 1, day % 2 ? "en" : "pt");
  }
  // Reopening day 0 leaves day 1 as the one opened longest ago, and it makes room for day limit +
  // 1. Both languages share the limit.
  Open(0, "first", "pt");
  Open(limit + 1);
  EXPECT_EQ(Open(0, "first", "pt")->NumerosPreenchidos, 1);
  EXPECT_EQ(Open(limit, "first", "pt")->NumerosPreenchidos, 1);
  EXPECT_EQ(Open(1)->NumerosPreenchidos, 0);
}

TEST_F(OnGoing, AreKnownAsSoonAsTheirLoadingHasBegun) {
  Open(1);
  OnGoingPuzzles<SudokuPuzzle> afterRestart(World.Utils.Database);
  auto loading = afterRestart.Load();
  // Asked before the loading is awaited. Day 1 is May 2, as days are added to May 1.
  EXPECT_TRUE(afterRestart.Has("en", DateTime(2026, 5, 2), PuzzlePlayMode::DailyRegular));
  World.Wait(loading);
}

}
