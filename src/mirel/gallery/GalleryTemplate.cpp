#include "mirel/gallery/Gallery.h"
#include "pelto/design/DsButton.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"

namespace Mirel {

namespace {

struct Day {
  const char *Initial, *Number;
  bool Solved;
};

struct Game {
  const char *Icon, *Title;
  enum { New, Started, Solved, AllSolved } State;
};

constexpr Day Week[] = {{"S", "20", true}, {"M", "21", true},  {"T", "22", true}, {"W", "23", true},
                        {"T", "24", true}, {"F", "25", false}, {"S", "26", false}};

constexpr Game Games[] = {{"crossword", "Crossword", Game::AllSolved},
                          {"mini", "Mini", Game::Solved},
                          {"sudoku", "Sudoku", Game::AllSolved},
                          {"permuto", "Permuto", Game::Started},
                          {"cryptogram", "Cryptogram", Game::New},
                          {"connected", "Connected", Game::Solved},
                          {"wordchain", "WordChain", Game::New},
                          {"search", "Search", Game::New},
                          {"hashtag", "Hashtag", Game::New}};

void Header(Builder& ui) {
  auto row = ui.Row({.Height = 69, .Spacing = 10, .Padding = Margins::Of(22, 10), .Stretch = false});
  row.Pill("flame", "12");
  row.Pill("star", "Lv 7");
  row.Gap();
  row.Pill("coin", "1,240");
  row.Round("gear");
}

void Month(Builder& ui) {
  auto row = ui.Row({.Height = 80, .Padding = Margins::Of(22, 0), .Stretch = false});
  auto names = row.Column({.Grow = 1, .Members = Align::Left});
  names.Text("title", "December");
  names.Text("small", "3 of 5 stars today");
  row.Round("down");
}

void Days(Builder& ui) {
  auto strip = ui.Row({.Height = 108, .Spacing = 8, .Padding = Margins::Of(22, 8)});
  for (auto& [initial, number, solved] : Week) {
    auto day = strip.Pressable("Day", {.Grow = 1, .Spacing = 2, .Padding = Margins::Of(0, 12)});
    day.Text("tiny", initial);
    day.Text("heading", number);
    if (solved)
      day.Icon("check", 17, "ok");
    else
      day.Gap();
  }
}

void Cards(Builder& ui) {
  auto grid = ui.Grid({.CellSize = {178, 178},
                       .Spacing = {12, 13},
                       .Padding = Margins::Of(21, 15),
                       .Constraint = GridLayout::Fixed::Columns,
                       .ConstraintCount = 3},
                      {.Grow = 1});
  for (auto& [icon, title, state] : Games) {
    auto card = grid.Pressable("Card", {.Spacing = 11, .Padding = Margins::Of(8, 24), .Stretch = false});
    card.Icon(icon, 82);
    card.Text("strong", title);
  }
}

void Tabs(Builder& ui) {
  auto bar = ui.Row({.Height = 98}).Boxed("bar");
  constexpr std::pair<const char*, const char*> tabs[] = {
      {"home", "Today"}, {"trophy", "Missions"}, {"bag", "Coins"}, {"people", "Friends"}};
  for (auto [icon, title] : tabs) {
    auto tab = bar.Pressable("Tab", {.Grow = 1, .Spacing = 4});
    tab.Icon(icon, 31);
    tab.Text("tiny", title);
  }
}

}

const Template<Gallery> GalleryTemplate = [](Builder& ui) -> Gallery& {
  auto page = ui.Filling("Gallery");
  page.Add<Column>(Column::Options{.ExpandWidth = true});
  Header(page);
  Month(page);
  Days(page);
  Cards(page);
  Tabs(page);
  return page.Add<Gallery>();
};

}
