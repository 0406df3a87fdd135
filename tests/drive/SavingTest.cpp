#include "drive/Play.h"
#include "tests/LoggedExceptions.h"
#include "tests/platform/FullDisk.h"

namespace Drive {

TEST(Saving, AFullDiskIsToldOnceAndLosesNothing) {
  Play game(Arguments({"drive", "--size", "270x480"}));
  auto all = [&](std::initializer_list<const char*> steps) {
    for (auto step : steps) ASSERT_TRUE(game.Do(step)) << step << "\n" << Finder::Tree();
  };
  all({"home", "open sudoku"});

  std::optional<FullDisk> full(std::in_place);
  all({"tap Tile-1-0", "tap Key-2", "see \"Mirel can’t save\"", "tap OK", "gone ErrorAlert"});
  all({"tap Tile-2-0", "tap Notes", "tap Key-5", "expect Tile-2-0/Note = 5", "frames 60", "gone ErrorAlert"});
  all({"back", "wait Tab", "open sudoku", "expect Tile-1-0/Letter = 2", "expect Tile-2-0/Note = 5"});

  full.reset();
  all({"frames 600", "kill", "home", "open sudoku", "expect Tile-1-0/Letter = 2", "expect Tile-2-0/Note = 5"});
}

TEST(Saving, AWinThatTheServerCantKeepIsNotReportedAsKept) {
  Play game(Arguments({"drive", "--size", "270x480"}));
  auto all = [&](std::initializer_list<const char*> steps) {
    for (auto step : steps) ASSERT_TRUE(game.Do(step)) << step << "\n" << Finder::Tree();
  };
  all({"home", "open mini"});
  std::optional<FullDisk> full(std::in_place);
  all({"solve", "see \"Try again\"", "see \"Mirel can’t save\"", "gone PuzzleComplete"});
  full.reset();
  all({"tap \"Try again\"", "tap Collect", "expect Result = \"Solved!\""});
}

TEST(Saving, FreeCoinsThatTheServerCantKeepAreStillOwed) {
  Play game(Arguments({"drive", "--size", "270x480"}));
  auto all = [&](std::initializer_list<const char*> steps) {
    for (auto step : steps) ASSERT_TRUE(game.Do(step)) << step << "\n" << Finder::Tree();
  };
  all({"home", "tap Wallet"});
  std::optional<FullDisk> full(std::in_place);
  all({"tap FreeCoins", "see \"Try again\"", "gone CloseAlert"});
  full.reset();
  all({"tap \"Try again\"", "expect WalletCoins = 350"});
}

TEST(Saving, ASignInThatTheServerCantKeepSaysWhy) {
  Play game(Arguments({"drive", "--size", "270x480"}));
  auto all = [&](std::initializer_list<const char*> steps) {
    for (auto step : steps) ASSERT_TRUE(game.Do(step)) << step << "\n" << Finder::Tree();
  };
  all({"home", "tap Gear", "tap MoreSettings"});
  FullDisk full;
  all({"tap WebAccount", "type anna", "tap SignInSheet/SignIn", "see \"Mirel can’t save\"", "tap ErrorAlert/OK"});
}

TEST(Saving, APlayerWhoCantBeKeptDoesntLeave) {
  Play game(Arguments({"drive", "--size", "270x480"}));
  auto all = [&](std::initializer_list<const char*> steps) {
    for (auto step : steps) ASSERT_TRUE(game.Do(step)) << step << "\n" << Finder::Tree();
  };
  auto signIn = {"tap Gear", "tap MoreSettings", "tap WebAccount", "type anna", "tap SignInSheet/SignIn"};
  all({"open password", "solve", "home"});
  all(signIn);
  all({"tap AccountSavedModal/Ok", "player bella", "open mini", "tap Tile-2-2", "type z", "home"});
  all(signIn);
  all({"see \"Your saved game\""});

  std::optional<FullDisk> full(std::in_place);
  all({"tap AccountSavedModal/Ok", "see \"Mirel can’t save\"", "tap ErrorAlert/OK"});
  full.reset();
  all({"open mini", "expect Tile-2-2/Letter = Z", "home"});
  all(signIn);
  all({"tap AccountSavedModal/Ok", "wait Tab", "expect streak = 1"});
}

}
