/*
 * Serves a small assets folder made for the test and checks what each video path yields: the
 * language's own file, the English one in its place, or nothing.
 */
#include <httplib.h>

#include "tests/server/Guest.h"

namespace Server {

TEST_F(WithServer, ServesVideosInEnglishWhereALanguageHasNone) {
  TemporaryFolder assets;
  Files shipped(assets.Path / "server");
  ASSERT_TRUE(shipped.WriteText("videos/Sudoku/en_Sudoku_Hard.mp4", "English"));
  ASSERT_TRUE(shipped.WriteText("videos/Sudoku/de_Sudoku_Hard.mp4", "Deutsch"));
  // A real file outside the videos folder, for the path with two dots below.
  ASSERT_TRUE(shipped.WriteText("en/clues/3.txt", "ACE | Top card"));
  PuzzleServer server({.Folder = Folder.Path, .Assets = assets.Path});
  ASSERT_TRUE(server.Start());

  auto video = [&](std::string path) { return Guest(server).Get(server.Url() + "/videos/" + path); };
  EXPECT_EQ(video("Sudoku/de_Sudoku_Hard.mp4"), "Deutsch");
  EXPECT_EQ(video("Sudoku/fr_Sudoku_Hard.mp4"), "English");
  EXPECT_EQ(video("Tangle/en_Tangle_Hard.mp4"), std::nullopt);
  EXPECT_EQ(video("../en/clues/3.txt"), std::nullopt);

  // Both ends of a range are included and counting starts at 0, so bytes 2 to 4 of "English" are
  // "gli".
  auto part = httplib::Client(server.Url()).Get("/videos/Sudoku/en_Sudoku_Hard.mp4", {{"Range", "bytes=2-4"}});
  ASSERT_TRUE(part);
  EXPECT_EQ(part->status, 206);
  EXPECT_EQ(part->body, "gli");
}

}
