/*
 * Replays short scripts of moves on small cryptograms and compares the cells, the selection and
 * the mistakes that result. After plays a script on its own copy of a puzzle and Shown turns the
 * cells back into text, so a game fits into one row of a table. Further tests cover the end of a
 * game, purchases and the trip through the wire format. The last one loads hard puzzles made by
 * the server's code.
 */
#include "mirel/games/cryptogram/SmallCryptogram.h"
#include "server/games/cryptogram/Cryptogram.h"
#include "tests/server/games/Year.h"

namespace Mirel::Cryptogram {

namespace {

// A letter is typed, < and > move the selection, a digit selects that cell, ? reveals a letter and + buys mistakes.
CryptogramPuzzle After(CryptogramPuzzle puzzle, std::string_view moves) {
  for (char move : moves) {
    if (std::isalpha(move)) puzzle.AttemptAnswer({move});
    if (std::isdigit(move)) puzzle.SelectLetter(move - '0');
    if (move == '<' || move == '>') puzzle.GetAdjacentLetter(move == '>');
    if (move == '?') puzzle.PowerUpRevealLetter();
    if (move == '+') puzzle.GetMoreAttempts();
  }
  return puzzle;
}

// A locked cell is <, > or # by the sides that hold it.
std::string Shown(const CryptogramPuzzle& puzzle) {
  std::string text;
  for (auto& cell : puzzle.AllLetters()) {
    // The numeric lock state picks the mark: 2 reads <, 3 reads > and 4 reads #, so the order of
    // the enumeration matters here.
    if (cell.IsLocked())
      text += "  <>#"[int(cell.LockState)];
    else
      text += cell.IsMissing() ? "_" : cell.Character;
  }
  return text;
}

}

// In a sketch a capital is shown from the start and # locks the letter after it. In "c#at" both
// neighbours hold the a: typing c leaves it held from the right, >, and typing t as well frees it
// without filling it.
TEST(CryptogramPuzzle, Moves) {
  struct {
    const char *sketch, *moves, *shown;
    int selected, mistakes;
    bool autoFill = true;
  } cases[] = {
      {"Go on", "", "G_ __", 1, 0},
      {"Go on", "o", "GO O_", 4, 0},
      {"Go on", "o", "GO __", 3, 0, false},
      {"Go on", "x", "G_ __", 1, 1},
      {"Go on", "g", "G_ __", 1, 0},   // all of that letter are found
      {"Go on", "0x", "G_ __", 0, 0},  // the cell is filled
      {"Go on", "2", "G_ __", 1, 0},   // a space
      {"Go on", "<", "G_ __", 4, 0},
      {"Go on", ">>>", "G_ __", 1, 0},
      {"Go on", "??", "GO ON", 0, 0},
      {"Go on", "xxx+o", "GO O_", 4, 3},
      {"c#at", "1", "_#_", 0, 0},
      {"c#at", "c", "C>_", 2, 0},
      {"c#at", "2t", "_<T", 0, 0},
      {"c#at", "ct", "C_T", 1, 0},
      {"#a cat", "", "# ___", 2, 0},
      {"#a cat", "c", "_ C__", 3, 0},
      {"a c#at", "a", "A _#_", 2, 0},  // filled, and still hidden
      {"a c#at", "act", "A CAT", 0, 0},
      {"#a#b", "x>", "><", 0, 0},
      // The whole word is typed, with the letters that it shows already or that are locked.
      {"c#at", "cat", "C_T", 1, 0},
      {"wAs cat", "wascat", "WAS CAT", 0, 0},
      {"waS sat", "wassat", "WAS SAT", 0, 0},
      {"wAs cat", "wt", "WA_ ___", 2, 1},
  };
  for (auto [sketch, moves, shown, selected, mistakes, autoFill] : cases) {
    SCOPED_TRACE(fmt::format("{} after {}", sketch, moves));
    auto puzzle = After(SmallCryptogram(sketch, autoFill), moves);
    EXPECT_EQ(Shown(puzzle), shown);
    EXPECT_EQ(puzzle.GetSelectedLetter().Index, selected);
    EXPECT_EQ(puzzle.CurrentMistakes, mistakes);
  }
}

// The limit is three mistakes, so "xx" can still win and "xxx" has lost. More mistakes are sold
// only to a lost game: "+" throws both during play and after a win.
TEST(CryptogramPuzzle, Ends) {
  auto puzzle = SmallCryptogram("Go on.");
  EXPECT_TRUE(After(puzzle, "xxon").Vitoria());
  EXPECT_TRUE(After(puzzle, "xxx").Finished());
  EXPECT_THROW(After(puzzle, "xxxo"), std::logic_error);
  EXPECT_THROW(After(puzzle, "+"), std::logic_error);
  EXPECT_THROW(After(puzzle, "on+"), std::logic_error);
}

TEST(CryptogramPuzzle, APurchaseCountsInFullAfterTheLimitWasLowered) {
  auto puzzle = After(SmallCryptogram("Go on"), "xxx");
  // The purchase adds to the mistakes already made, 3 + 2 = 5. Added to the new limit it would
  // give 1 + 2 = 3, and no move could follow.
  puzzle.InitPuzzle(1, 2, true);
  EXPECT_EQ(After(puzzle, "+").MaximumMistakes(), 5);
}

TEST(CryptogramPuzzle, APlayWithoutItsSpareSpacesIsNumberedAnew) {
  auto puzzle = SmallCryptogram(" Go,  misunderstanding!");
  // The exclamation mark counts as part of the word: 16 + 1 = 17.
  EXPECT_EQ(puzzle.BiggestWord(), 17);

  std::vector<Wire::CryptogramCell> sent;
  for (auto& letter : puzzle.AllWords() | std::views::join) sent.push_back(ToCell(letter));
  puzzle.SetLetters(ToLetters(sent));
  // The leading space and one of the two inner ones are gone, so 23 characters become 21 cells,
  // numbered 0 to 20.
  EXPECT_EQ(Shown(puzzle), "G_, ________________!");
  EXPECT_EQ(puzzle.AllLetters().back().Index, 20);
}

// The server's puzzles, judged by the game's rules.
TEST(HardCryptograms, HaveLocksAndAnEmptyCellHoldsEach) {
  constexpr int Days = 60;
  const Server::Content content(ASSETS "/server");
  auto game = Server::Cryptogram::TheGame();
  for (const auto& folder : Server::FoldersWith(game.Content))
    for (int day = 0; day < Days; ++day) {
      SCOPED_TRACE(fmt::format("{} on day {}", folder.string(), day));
      Server::Order order{.Slot = {game.Type, Server::Mode::Hard, day},
                          .Language = folder.filename(),
                          .Content = content,
                          .Random = Server::Random(fmt::format("{}", day))};
      CryptogramPuzzle puzzle;
      puzzle.SetLetters(ToLetters(Server::FromWire<Wire::CryptogramModel>(game.Make(order)).value().Cells));
      puzzle.InitPuzzle(/*baseMaximumMistakeAmount=*/3, /*moreAttemptsValue=*/2, /*autoFill=*/true);

      constexpr auto state = &CryptogramLetter::LockState;
      // Before the first move no cell may be waiting to be unlocked, and at least one must be
      // other than unlocked.
      EXPECT_EQ(std::ranges::count(puzzle.AllLetters(), CryptogramLockState::ToUnlock, state), 0);
      EXPECT_LT(std::ranges::count(puzzle.AllLetters(), CryptogramLockState::Unlocked, state),
                std::ssize(puzzle.AllLetters()));
    }
}

}
