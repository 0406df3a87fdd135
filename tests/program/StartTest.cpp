/*
 * Tests a single game from its start: the first screen, the options, a folder that can't be
 * written, and typing into puzzles. Where the log is on, loaded screens are read from it;
 * otherwise colors at fixed places tell what the window shows. Letters on a board are counted as
 * shapes of the ink color. Typed text is sent once, so a test first makes sure that the board
 * listens.
 */
#include <gtest/gtest.h>

#include "tests/program/Game.h"

namespace Outside {

namespace {

// Places and colors in the window.
constexpr Spot Ok{180, 1005}, Mini{300, 430}, DailyPuzzle{130, 825}, Next{200, 858}, Board{40, 180}, BoardEnd{560, 720};
constexpr Spot Keyboard{5, 840};
constexpr unsigned Brand = 0x0D8475, Ink = 0x20263A, Tray = 0xDBF0F6, Paper = 0xF7F3EA;

struct StartTest : testing::Test {
  void OpenFirstTime(Game& game, Spot card, const std::string& screen) {
    game.WaitForScreen("Consent");
    game.Click(Ok, "home", [&] { return game.HasLoaded("Tab"); });
    Open(game, card, screen);
    // The tutorial lies over the board and has to be there before a test can leave it by Escape.
    game.WaitFor("its tutorial", [&] { return game.Shows(Next, Brand); });
  }
  void Open(Game& game, Spot card, const std::string& screen) {
    game.Click(card, "the menu of the game", [&] { return game.Shows(DailyPuzzle, Brand); });
    game.Click(DailyPuzzle, "the board", [&] { return game.HasLoaded(screen); });
  }

  TemporaryFolder Home;
};

}

TEST_F(StartTest, ShowsTheFirstScreenAndCloses) {
  Game game(Home);
  // Without --log no loaded screen is reported, so the color of the button has to do.
  game.WaitFor("the first screen", [&] { return game.Shows(Ok, Brand); });
  game.CloseWindow();
  EXPECT_EQ(game.WaitForEnd(), 0);
  EXPECT_FALSE((game.Output() + game.Errors()).contains("[I]")) << "only errors are news without --log";
}

TEST_F(StartTest, KnowsItsOptions) {
  struct {
    Process::Words arguments;
    int code;
    const char *output, *error;
  } cases[] = {
      {{"--help"}, 0, "--player NAME", ""},  {{"--data", Home.Path, "--fullscreen"}, 1, "", "--fullscreen"},
      {{"--data"}, 1, "", "needs a folder"}, {{"--data", "--log"}, 1, "", "needs a folder"},
      {{"somewhere"}, 1, "", "somewhere"},   {{"--data", Home.Path, "--data=other"}, 1, "", "only once"},
      {{"--player"}, 1, "", "needs a name"},
  };
  for (auto& [arguments, code, output, error] : cases) {
    Game game(Home, arguments);
    EXPECT_EQ(game.WaitForEnd(), code) << arguments.back();
    EXPECT_TRUE(game.Output().contains(output) && game.Errors().contains(error)) << game.Output() << game.Errors();
    // Neither the help nor a refused option may leave anything behind. The game's output lies in
    // another folder.
    EXPECT_TRUE(std::filesystem::is_empty(Home.Path));
  }
}

TEST_F(StartTest, SaysPlainlyThatItCantSave) {
  // Nobody can make a folder in /proc, not even root, so this also holds where tests run as root.
  Game game(Home, {"--data", "/proc/mirel"});
  EXPECT_EQ(game.WaitForRefusal("Mirel can't save in /proc/mirel. Allow it to write there"), 1);
}

// Also of a key that is held down there is only one.
TEST_F(StartTest, KeepsTheLettersOfAPuzzle) {
  // The letters q, w, e, r and t. The w is held and repeats three times, but counts once.
  constexpr int Typed = 5;
  auto letters = [](const Game& game) { return game.CountShapes(Board, BoardEnd, Ink); };
  {
    Game game(Home, {"--log"});
    OpenFirstTime(game, Mini, "CrosswordPuzzle");
    game.Press("Escape", "the board without its tutorial", [&] { return game.Shows(Keyboard, Tray); });
    // Pressed until it shows, which proves that the board listens before the rest is sent just
    // once.
    game.Press("q", "a letter", [&] { return letters(game) > 0; });
    game.Hold("w");
    game.Type("ert");
    game.WaitFor("the word", [&] { return letters(game) >= Typed; });
    game.CloseWindow();
    EXPECT_EQ(game.WaitForEnd(), 0);
  }
  // Started under another name, the game must still find its own data and not take the folder of
  // that name for it.
  std::filesystem::create_symlink(PROGRAM, Home / "Link");  // as on a desktop
  std::filesystem::create_directory(Home / "share/Link");   // another program's
  Game game(Home, {"--log"}, Home / "Link");
  game.WaitForScreen("Tab");
  Open(game, Mini, "CrosswordPuzzle");
  // Exactly five now: a letter too many from the held key, or one that wasn't saved, would keep
  // this from coming true.
  game.WaitFor("the word again", [&] { return letters(game) == Typed; });
}

// The board still shows the marks of the first word when the second one is typed. No password is a plural.
TEST_F(StartTest, HearsTwoWordsThatAreTypedInOneGo) {
  constexpr Spot Password{110, 640}, FirstCursor{124, 209}, NextCursor{222, 209}, SecondRow{70, 232}, RowEnd{570, 350};
  constexpr int LettersAndCursor = 5 + 2;  // the cursor is a frame and a line
  Game game(Home, {"--log"});
  OpenFirstTime(game, Password, "PasswordPuzzle");
  game.Press("Escape", "the board without its tutorial", [&] { return game.Shows(Keyboard, Paper); });
  // The second cell comes first, so that the cursor ends on the first one, where the word begins.
  // Seeing it move both ways shows that clicks are heard.
  for (Spot cursor : {NextCursor, FirstCursor})
    game.Click(cursor, "a board that listens", [&] { return game.Shows(cursor, Ink); });
  game.Type("crags\ncrags");
  // Five letters in the second row and two shapes of the cursor make seven. If a key of the second
  // word were lost, the count would stay below that.
  game.WaitFor("the second word", [&] { return game.CountShapes(SecondRow, RowEnd, Ink) == LettersAndCursor; });
}

}
