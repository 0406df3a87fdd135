#include "drive/Play.h"
#include "tests/LoggedExceptions.h"
#include "tests/platform/FullDisk.h"

namespace Drive {

TEST(Saving, AFullDiskIsToldOnceAndLosesNothing) {
  AllowException("disk I/O error");  // of the server
  Play game(Arguments({"drive", "--size", "270x480"}));
  auto all = [&](std::initializer_list<const char*> steps) {
    for (auto step : steps) ASSERT_TRUE(game.Do(step)) << step << "\n" << Finder::Tree();
  };
  game.Allowed.push_back("disk I/O error");
  all({"home", "open sudoku"});

  std::optional<FullDisk> full(std::in_place);
  all({"tap Tile-1-0", "tap Key-2", "see \"Mirel can’t save\"", "tap OK", "gone ErrorAlert"});
  all({"tap Tile-2-0", "tap Notes", "tap Key-5", "expect Tile-2-0/Note = 5", "frames 60", "gone ErrorAlert"});
  all({"back", "wait Tab", "open sudoku", "expect Tile-1-0/Letter = 2", "expect Tile-2-0/Note = 5"});

  full.reset();
  all({"frames 600", "kill", "home", "open sudoku", "expect Tile-1-0/Letter = 2", "expect Tile-2-0/Note = 5"});
}

}
