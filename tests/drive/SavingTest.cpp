/*
 * Fills the disk under a running game and checks what the player is told and what is kept. While a
 * FullDisk object lives, writes fail, and destroying it makes room again.
 */
#include "drive/Play.h"
#include "tests/LoggedExceptions.h"
#include "tests/platform/FullDisk.h"

namespace Drive {

namespace {

struct Saving : testing::Test {
  void Do(std::initializer_list<const char*> steps) {
    for (auto step : steps) ASSERT_TRUE(Game.Do(step)) << step << "\n" << Finder::Tree();
  }

  Play Game{Arguments({"drive", "--size", "270x480"})};
};

}

TEST_F(Saving, AFullDiskIsToldOnceAndLosesNothing) {
  Do({"home", "open sudoku"});

  // Held in an optional so that the test can end the shortage midway and go on with the same game.
  std::optional<FullDisk> full(std::in_place);
  Do({"tap Tile-1-0", "tap Key-2", "see \"Mirel can’t save\"", "tap OK", "gone ErrorAlert"});
  // This move can't be saved either, but the notice must not come a second time.
  Do({"tap Tile-2-0", "tap Notes", "tap Key-5", "expect Tile-2-0/Note = 5", "frames 60", "gone ErrorAlert"});
  Do({"back", "wait Tab", "open sudoku", "expect Tile-1-0/Letter = 2", "expect Tile-2-0/Note = 5"});
  Do({"back", "wait Tab", "back",
      "see \"The disk is full. Make some room on it, and keep Mirel open until then: that way nothing is lost.\"",
      "tap Cancel"});

  full.reset();
  Do({"frames 600", "back", "see \"Press Escape once more to leave. Your puzzles are saved.\""});
  // Only a new start proves that the moves reached the disk, since until the kill they could have
  // come from memory.
  Do({"kill", "home", "open sudoku", "expect Tile-1-0/Letter = 2", "expect Tile-2-0/Note = 5"});
}

// The home page comes after the notice, and yet lies below it.
TEST_F(Saving, OneBackClosesTheNoticeAndLeavesNothing) {
  Do({"home", "open sudoku", "tap Tile-1-0", "tap Key-2"});
  FullDisk full;
  Do({"back", "wait Tab", "see \"Mirel can’t save\"", "back", "gone ErrorAlert", "gone QuitGame"});
}

TEST_F(Saving, AWinThatTheServerCantKeepIsNotReportedAsKept) {
  Do({"home", "open mini"});
  std::optional<FullDisk> full(std::in_place);
  // The win must not show as complete while it can't be stored. Once there is room, the same win
  // goes through on a second try.
  Do({"solve", "see \"Try again\"", "see \"Mirel can’t save\"", "gone PuzzleComplete"});
  full.reset();
  Do({"tap \"Try again\"", "tap Collect", "expect Result = \"Solved!\""});
}

TEST_F(Saving, APlayerWhoCantBeKeptDoesntLeave) {
  auto signIn = {"tap Gear", "tap MoreSettings", "tap WebAccount", "type anna", "tap SignInSheet/SignIn"};
  Do({"open password", "solve", "home"});
  Do(signIn);
  Do({"tap AccountSavedModal/Ok", "player bella", "open mini", "tap Tile-2-2", "type z", "home"});
  Do(signIn);
  Do({"see \"Is this your game?\""});

  std::optional<FullDisk> full(std::in_place);
  Do({"tap AccountSavedModal/Ok", "see \"Mirel can’t save\"", "tap ErrorAlert/OK"});
  full.reset();
  // The sign-in failed, so the game must still belong to the second player, whose Z is on the
  // board. Only the next try, with room on the disk, brings back the first player and the streak
  // of 1.
  Do({"open mini", "expect Tile-2-2/Letter = Z", "home"});
  Do(signIn);
  Do({"tap AccountSavedModal/Ok", "wait Tab", "expect streak = 1"});
}

}
