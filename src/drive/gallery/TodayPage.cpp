/*
 * Builds a daily page from fixed sample data: a month header, a strip of seven days and a grid of
 * game cards. BuildTodayPage makes one scrolling container and passes it to Month and Days, then
 * calls Card for each entry of Games in the order of the table. Texts and states are constants, so
 * the page looks the same on each build and follows no real progress.
 */
#include "drive/gallery/Gallery.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"

namespace Drive {

namespace {

struct Day {
  const char *Initial, *Number;
  bool Solved;
};

constexpr Day Week[] = {{"S", "20", true}, {"M", "21", true},  {"T", "22", true}, {"W", "23", true},
                        {"T", "24", true}, {"F", "25", false}, {"S", "26", false}};

enum class Progress { New, Started, Solved, AllSolved };

struct Game {
  const char *Icon, *Title;
  Progress State;
};

constexpr Game Games[] = {
    {"crossword", "Crossword", Progress::AllSolved},
    {"mini", "Mini", Progress::Solved},
    {"sudoku", "Sudoku", Progress::AllSolved},
    {"permuto", "Permuto", Progress::Started},
    {"cryptogram", "Cryptogram", Progress::New},
    {"connected", "Connected", Progress::Solved},
    {"wordchain", "WordChain", Progress::New},
    {"search", "Search", Progress::New},
    {"hashtag", "Hashtag", Progress::New},
    {"secretword", "SecretWord", Progress::New},
    {"consensus", "Consensus", Progress::New},
    {"tangle", "Tangle", Progress::New},
    {"rungle", "Rungle", Progress::New},
    {"password", "Password", Progress::New},
};

void Month(Builder& ui) {
  auto row = ui.Row({.Height = 80, .Padding = Margins::Of(22, 0), .Stretch = false});
  auto names = row.Column({.Grow = 1, .Members = Align::Left});
  names.Text("title", "December");
  names.Text("small", "3 of 5 stars today");
  row.Round("down");
}

void Days(Builder& ui) {
  auto strip = ui.Row({.Height = 109, .Spacing = 8, .Padding = Margins::Of(22, 9)});
  for (auto& [initial, number, solved] : Week) {
    auto day = strip.Pressable("Day", {.Grow = 1, .Padding = {.Top = 11, .Bottom = 8}, .Members = Align::Top});
    day.Text("tiny", initial);
    day.Text("heading", number);
    if (solved) day.Icon("check", 17, "ok");
    // The loop binds its names by reference, so number is the field inside Week itself and its
    // address tells which day this is. The last day, 26, is the one selected. Binding by value
    // would make this comparison false for each day.
    day.Control().SetSelected(&number == &Week[6].Number);
  }
}

void Card(Builder& grid, const Game& game) {
  auto card = grid.Pressable("Card", {.Spacing = 11, .Padding = {.Top = 27}, .Members = Align::Top, .Stretch = false});
  card.Icon(game.Icon, 82);
  card.Text("strong", game.Title);

  // Solved and AllSolved get the same check mark, while New and Started get none, so Permuto looks
  // as untouched as Cryptogram here.
  if (game.State == Progress::Solved || game.State == Progress::AllSolved)
    card.Pinned("Solved", Anchors::At(1, 1), {26, 26}, {-7, -7})
        .Boxed("dot")
        .Pinned("Place", {}, {18, 18})
        .Add<DsImage>("check")
        .SetColor("on-brand");
}

}

void BuildTodayPage(Builder& ui) {
  ui.Add<Column>(Column::Options{.ExpandWidth = true});
  auto page = ui.Scrolling({.Grow = 1});
  Month(page);
  Days(page);
  // Three cells of 178, two gaps of 12 and a padding of 21 on both sides make the grid 600 wide. A
  // change to one of these numbers changes that sum.
  auto grid = page.Grid({.CellSize = {178, 178},
                         .Spacing = {12, 13},
                         .Padding = {.Left = 21, .Right = 21, .Top = 15, .Bottom = 25},
                         .ChildAlignment = Align::Top,
                         .Constraint = GridLayout::Fixed::Columns,
                         .ConstraintCount = 3});
  for (auto& game : Games) Card(grid, game);
}

}
