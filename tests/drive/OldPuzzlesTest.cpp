/*
 * Checks that puzzles stored in an old layout are begun anew while accounts and other games
 * survive. A first run fills a data folder, the test then rewrites that folder's database by hand
 * as version 33, and a second run opens it again.
 */
#include "drive/Play.h"
#include "pelto/database/Database.h"
#include "tests/platform/TemporaryFolder.h"

namespace Drive {

// Version 34 of the database lays them out in another way.
TEST(OldPuzzles, AreBegunAnewAndNothingElseIsLost) {
  TemporaryFolder home;
  auto folder = home / "new/folder";
  // The game lives only inside this call. It is gone before the test opens the same database, and
  // the next call starts from what lies in the folder.
  auto play = [&](std::initializer_list<const char*> steps) {
    Play game(Arguments({"drive", "--content", "tests/drive/content", "--size", "270x480", "--date", "2026-12-16",
                         "--data", folder.string()}));
    for (auto step : steps) ASSERT_TRUE(game.Do(step)) << step << "\n" << Finder::Tree();
  };
  play({"home", "open tangle", "home", "open permuto", "home", "open sudoku", "tap Tile-4-0", "tap Key-8"});

  Database database(folder / "pelto/dm");
  for (auto* game : {"CrosswordPuzzle.CrosswordPuzzle", "CrosswordPuzzle.CrosswordPuzzleMini", "Permuto.PermutoPuzzle",
                     "Connected.ConnectedPuzzle", "Password.PasswordPuzzle", "Hashtag.HashtagPuzzle",
                     "Tangle.TanglePuzzle", "RunglePuzzle.RunglePuzzle"}) {
    auto store = database.GetCollection(fmt::format("Tav.Mirel.Domain.{}", game));
    // A game that was not opened in the first run has no document yet, so it gets one with a
    // random Id.
    auto puzzle = store.FirstOrDefault().value_or(Json{{"Id", Guid::Random().ToString()}});
    for (auto* member : {"Letters", "CorrectWords", "Tiles", "_wordsAttempted", "_optimalPath"}) puzzle.erase(member);
    puzzle["Letters"] = {"a", "b"};
    store.UpdateInsertAndRemoveDocuments({puzzle});
  }
  database.GetCollection(DatabaseVersion::StoreName)
      .UpdateInsertAndRemoveDocuments({{{"Id", Guid().ToString()}, {"Version", 33}}});

  // Sudoku is not among the rewritten stores, so its 8 must still be there.
  play({"home", "expect accounts = 1", "open tangle", "solve 1", "home", "open permuto", "solve 1", "home",
        "open sudoku", "expect Tile-4-0/Letter = 8"});
}

}
