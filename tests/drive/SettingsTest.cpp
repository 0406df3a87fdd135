/*
 * Drives the settings page and the quick settings, and checks effects outside the reach of a
 * script. Addresses meant for the browser end up in Opened, and the rest is read from the
 * clipboard, the services and the scene tree. The last tests change the colours and compare the
 * page or the puzzle before and after.
 */
#include "drive/Play.h"
#include "mirel/games/sudoku/SudokuPuzzleScene.h"
#include "mirel/play/controls/TimerController.h"
#include "mirel/services/account/PlayerService.h"
#include "platform/device/Clipboard.h"

namespace Drive {

namespace {

// What a script can't see: opened pages, the clipboard, the time played.
struct SettingsTest : testing::Test {
  SettingsTest() {
    // Nothing is really opened: the address is noted, and true reports success to the game.
    Outside::OpenWith([this](const std::string& address) {
      Opened.push_back(address);
      return true;
    });
  }
  void Do(std::initializer_list<const char*> lines) {
    for (auto* line : lines) ASSERT_TRUE(Game.Do(line)) << line;
  }
  // The drag brings the lower rows of the page into reach before a test taps them.
  void OpenSettings() {
    Do({"home", "tap Gear", "tap MoreSettings", "wait Settings", "drag 50%,80% 50%,20%", "frames 60"});
  }

  std::vector<std::string> Opened;
  Play Game{Arguments({"drive", "--size", "270x480"})};
};

}

TEST_F(SettingsTest, EachLinkOpensItsOwnPage) {
  OpenSettings();
  Do({"tap Faq", "see When do new puzzles come?", "back", "gone WebViewModal"});
  Do({"tap Privacy", "see What is kept", "tap WebViewModal/Close", "gone WebViewModal"});
  Do({"tap Terms", "see No promises", "back", "gone WebViewModal"});
  // Questions, privacy and terms are shown inside the game, so nothing may have gone to the
  // browser.
  EXPECT_TRUE(Opened.empty());

  Do({"tap EmailUs", "frames 30"});
  // Has to stop the test on failure, since the next line reads the first entry.
  ASSERT_EQ(Opened.size(), 1);
  EXPECT_TRUE(Opened[0].starts_with("mailto:")) << Opened[0];

  Do({"tap ManageData", "tap ManageDataModal/Proceed"});
  Do({"tap EraseDataModal/Privacy", "see What is kept", "back", "gone WebViewModal"});
  Do({"tap EraseDataModal/Terms", "see No promises"});
}

TEST_F(SettingsTest, ATapBesideTheQuickSettingsClosesThemInAWiderWindowToo) {
  Do({"home", "tap Gear", "frames 10"});
  // The window grows from 270 to 350 wide while the dropdown is open. The tap at 2% then lands 7
  // from the left edge, and it must still count as beside the dropdown.
  Engine::Current().Resize({350, 480});
  Do({"frames 5", "tap 2%,60%", "gone SettingsDropdown"});
}

TEST_F(SettingsTest, APageOfAnotherServerOpensInTheBrowser) {
  // Set before the settings open, so that the page finds the changed address.
  Do({"config Env.FaqUrl = https://mirel.example/faq"});
  OpenSettings();
  Do({"tap Faq", "frames 30", "gone WebViewModal"});
  EXPECT_EQ(Opened, std::vector<std::string>{"https://mirel.example/faq"});
}

TEST_F(SettingsTest, AnAddressThatIsNoWebPageStaysClosed) {
  Do({"config Env.FaqUrl = mailto:someone@mirel.example"});
  OpenSettings();
  Do({"tap Faq", "frames 5"});
  EXPECT_TRUE(Opened.empty());
}

TEST_F(SettingsTest, TheCopiedIdIsTheOneShown) {
  OpenSettings();
  Do({"tap CopyId"});
  EXPECT_EQ(Clipboard::Text(), Finder::TextOf(*Finder::Seen("PlayerId")));
  EXPECT_EQ(Clipboard::Text(), Game.Service<Account::PlayerService>().Player().Id.ToString());
}

TEST_F(SettingsTest, ThePageStaysWhereItWasScrolledWhenTheColorsChange) {
  OpenSettings();
  Do({"tap SoundRow", "frames 60"});
  float place = Finder::PixelOf(*Finder::Seen("DarkRow")).Y;
  Do({"tap DarkRow", "frames 60", "expect DarkToggle = on"});
  EXPECT_NEAR(Finder::PixelOf(*Finder::Seen("DarkRow")).Y, place, 1);
}

TEST_F(SettingsTest, TheBoardAndTheTimePlayedSurviveAChangeOfColors) {
  auto& root = Game.Program().Running.Tree.Root();
  // Looks the timer up again at each call, as a change of colours may replace the objects of the
  // scene.
  auto secondsPlayed = [&] {
    return root.FindBelow<Mirel::Play::TimerController>()->GetPuzzleDuration().TotalSeconds();
  };
  auto rightCells = [&] {
    return std::ranges::count(root.FindBelow<Sudoku::SudokuPuzzleScene>()->Puzzle().Cells, true,
                              &Sudoku::SudokuCell::Correct);
  };
  auto survives = [&](std::initializer_list<const char*> change) {
    // Without this wait, a time stored with the last move would look the same as the current one,
    // and losing the rest would go unnoticed.
    Do({"solve 1", "frames 400"});  // time passes after the last move
    auto seconds = secondsPlayed();
    auto cells = rightCells();
    Do(change);
    Do({"frames 60", "wait SudokuPuzzle"});
    EXPECT_GE(secondsPlayed(), seconds);
    // Some time may pass while the colours change, but no more than three seconds may be added.
    EXPECT_LE(secondsPlayed(), seconds + 3);
    EXPECT_EQ(rightCells(), cells);
  };

  // With the server off, the board after the change can't have come from there.
  Do({"open sudoku", "server off"});
  survives({"tap Gear", "tap QuickDark"});
  Do({"back"});
  survives({"tap Gear", "tap MoreSettings", "tap ContrastRow", "frames 300", "expect DarkToggle = on", "tap Back"});
}

}
