/*
 * Builds three sample pages, a home page, dialogs and a crossword, out of the components of the
 * design system. The small functions at the top each make one piece, such as a day, a tab or a
 * key, below the Builder they are given. The pages put a Column on their own object and then add
 * rows to it from top to bottom, so the order of the calls is the order on the screen. Texts and
 * numbers are fixed samples, and no button gets an action.
 */
#include "tests/pelto/design/Pages.h"

#include "pelto/design/DsButton.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsLayoutChanger.h"
#include "pelto/design/DsText.h"
#include "pelto/design/DsToggle.h"
#include "pelto/ui/ProgressBar.h"

namespace Pelto {

namespace {

void GameCard(Builder ui, const char* icon, const char* name) {
  auto card = ui.Pressable("Card", {.Spacing = 11, .Stretch = false});
  card.Icon(icon, 82);
  card.Text("card", name);
}

// The letter comes from day % 7, which fits a month whose 21st is a Monday: 21 % 7 = 0 gives M,
// and 26 % 7 = 5 gives the S of Saturday, as the dialog page says too.
void Day(Builder ui, int day) {
  static constexpr const char* Names = "MTWTFSS";
  auto cell = ui.Pressable("Day", {.Height = 91, .Grow = 1, .Spacing = 1, .Stretch = false});
  cell.Text("tiny", std::string(1, Names[day % 7]));
  cell.Text("heading", std::to_string(day));
  if (day < 25)
    cell.Icon("check", 17, "ok");
  else
    cell.Child("Gap", {17, 17});
  // Pressable returns the builder for the content, so the button itself has to be looked for above
  // it.
  cell.Here.FindAbove<DsButton>()->SetSelected(day == 26);
}

// The icon sits in a box of its own that is clear at first, so that choosing the tab can colour
// the box without touching the name below.
void Tab(Builder ui, const char* icon, const char* name, bool chosen = false) {
  auto tab = ui.Pressable("Tab", {.Grow = 1, .Spacing = 2, .Stretch = false});
  auto wash = tab.Row({.Padding = Margins::Of(20, 4), .Stretch = false}).Boxed("clear");
  auto& picture = wash.Icon(icon, 31);
  tab.Text("tag", name);
  // The function for Selected holds references to wash, picture and icon, which are gone once Tab
  // returns. It may therefore run only during this call.
  tab.Add<DsLayoutChanger>().Record({
      {"Normal", [] {}},
      {"Selected",
       [&] {
         wash.Here.Find<DsImageSolid>()->SetSolidPreset("wash");
         picture.SetSprite(std::string(icon) + "-on");
       }},
  });
  // Comes after Record, so the two looks are known by the time one is chosen.
  tab.Here.FindAbove<DsButton>()->SetSelected(chosen);
}

// Laid out along the horizontal axis, where the other pressables of these pages keep the default
// and stack their content.
void Power(Builder ui, const char* icon, const char* name, const char* cost) {
  auto face = ui.Pressable("Secondary", {.Height = 51, .Spacing = 8, .Padding = Margins::Of(17, 0), .Stretch = false},
                           Axis::Horizontal);
  face.Icon(icon, 24);
  face.Text("pill", name);
  face.Icon("coin", 19);
  face.Text("small", cost);
}

// Draws a board of six rows from the strings, where a dot is a square without a letter. Tiles are
// added row by row, so the grid must break after eight: 8 * 64 + 7 * 5 = 547 across.
void Board(Builder ui) {
  static constexpr const char* Rows[] = {".HARBOR.", "COCOA.IT", "A.TREND.", "TIDE.IDE", ".LILAC.A", "SEA.MEAL"};
  auto board = ui.Grid({.CellSize = {64, 64}, .Spacing = {5, 5}, .Padding = Margins::Of(26, 19)}, {.Grow = 1});
  for (int y = 0; y < 6; y++)
    for (int x = 0; x < 8; x++) {
      // The dots get an empty child too, as otherwise the tiles after them would move up by one
      // place.
      auto tile = board.Child("Tile");
      if (Rows[y][x] == '.') continue;
      // In row 2, the string A.TREND., the word TREND covers columns 2 to 6, and its E in column 4
      // is selected. The dot in column 7 never gets here.
      bool inWord = y == 2 && x >= 2, selected = inWord && x == 4;
      tile.Boxed(selected ? "tile-selected" : inWord ? "tile-word" : "tile");
      // The first two rows are filled in, and the others up to column 3. So T and R of the word
      // can be seen, and the selected square is the first one that is still open.
      if (y < 2 || x < 4) tile.Letter("letter", std::string(1, Rows[y][x]));
      // The same sample number on the tiles of the first row and column, not a real numbering.
      if (x == 0 || y == 0) tile.Pinned("Number", Anchors::At(0, 1), {20, 16}, {5, -16}).Add<DsText>("tiny", "12");
    }
}

// Adds one row with a key for each character, up to the zero that ends the string. Ten keys, the
// longest row, take 10 * 52 + 9 * 6 = 574 across.
void Keys(Builder ui, const char* letters) {
  auto row = ui.Row({.Height = 76, .Spacing = 6});
  for (auto* letter = letters; *letter; letter++) {
    auto key = row.Pressable("Key", {.Width = 52});
    // The letter doesn't go into the content that Pressable returns but into the first child of
    // the object above it, so that child has to exist.
    Builder(*key.Here.Parent()->Children().front()).Letter("key", std::string(1, *letter));
  }
}

}

void HomePage(Builder ui) {
  auto page = ui.Filling("Page");
  page.Add<Column>(Column::Options{.ExpandWidth = true});

  auto bar = page.Row({.Spacing = 10, .Padding = {22, 22, 20, 11}, .Stretch = false});
  bar.Pill("flame", "12");
  bar.Pill("star", "Lv 7").Progress("xp", 0.64f, {67, 9});
  bar.Gap();
  bar.Pill("coin", "1,240");
  bar.Round("gear");

  auto month = page.Row({.Padding = {22, 22, 13, 7}, .Stretch = false});
  auto title = month.Column({.Grow = 1, .Members = Align::Left});
  title.Text("title", "December");
  title.Text("small", "3 of 5 stars today");
  month.Round("down");

  // Seven days share the row evenly, as each cell grows by the same amount. They end with the
  // 26th, the selected one.
  auto days = page.Row({.Spacing = 8, .Padding = Margins::Of(22, 8)});
  for (int day = 20; day <= 26; day++) Day(days, day);

  // Nine cards, three to a row, need 3 * 178 + 2 * 12 = 558 across.
  auto games = page.Grid({.CellSize = {178, 178}, .Spacing = {12, 13}, .Padding = {21, 21, 19, 0}}, {.Grow = 1});
  // The first entry is spelled as a std::pair, which gives the type for the bare braces after it.
  for (auto [icon, name] : {std::pair{"crossword", "Crossword"},
                            {"mini", "Mini"},
                            {"sudoku", "Sudoku"},
                            {"permuto", "Permuto"},
                            {"cryptogram", "Cryptogram"},
                            {"connected", "Connected"},
                            {"wordchain", "WordChain"},
                            {"search", "Search"},
                            {"hashtag", "Hashtag"}})
    GameCard(games, icon, name);

  // The games above it have Grow set and take the height that is left, while the bar keeps its 98.
  auto tabs = page.Row({.Height = 98}).Boxed("bar");
  Tab(tabs, "home", "Today", true);
  Tab(tabs, "trophy", "Missions");
  Tab(tabs, "bag", "Coins");
  Tab(tabs, "people", "Friends");
}

void DialogsPage(Builder ui) {
  // The scrim is a sibling of the page and not a part of it, so the page's column doesn't give it
  // a place.
  ui.Filling("Scrim").Boxed("scrim");
  auto page = ui.Filling("Page");
  page.Add<Column>(Column::Options{.ExpandWidth = true});
  page.Child("Space", {.Height = 61});

  // The row exists for its padding, which keeps the dialog away from the sides. The sheet below
  // goes without one and reaches them.
  auto around = page.Row({.Padding = Margins::Of(44, 0)});
  auto dialog = around.Panel("dialog", {.Grow = 1, .Spacing = 11, .Padding = {33, 33, 30, 36}, .Stretch = false});
  dialog.Column({.Width = 83, .Height = 83, .Stretch = false}).Boxed("wash", "coin-wash").Icon("bulb", 53);
  dialog.Text("heading", "Reveal a letter?");
  dialog.Text("body", "It fills the selected square.\nYou have 1,240 coins.");
  dialog.Child("Space", {.Height = 10});
  auto ways = dialog.Row({.Width = 440, .Spacing = 17});
  ways.Button("Coin", {.Text = "60", .Icon = "coin-on", .Grow = 1});
  ways.Button("Primary", {.Text = "Watch ad", .Icon = "video", .Grow = 1});

  page.Gap();
  auto sheet = page.Panel("sheet", {.Spacing = 21, .Padding = {33, 33, 30, 39}});
  auto head = sheet.Row({.Spacing = 17, .Stretch = false});
  head.Column({.Width = 83, .Height = 83, .Stretch = false}).Boxed("wash").Icon("crossword", 56);
  auto title = head.Column({.Grow = 1, .Members = Align::Left});
  title.Text("heading", "Crossword");
  title.Text("body", "Saturday, 26 December");
  head.Round("close");
  // Each of the four columns has the same Grow, so the numbers stand at even distances whatever
  // their width.
  auto numbers = sheet.Row({.Padding = Margins::Of(0, 10)});
  for (auto [number, name] : {std::pair{"41", "Played"}, {"88%", "Wins"}, {"6", "Streak"}, {"11", "Best"}}) {
    auto column = numbers.Column({.Grow = 1});
    column.Text("title", number);
    column.Text("small", name);
  }
  // Three presets below each other, from the one that matters most to the plainest, and two of
  // them with a badge.
  sheet.Button("Primary", {.Text = "Today's puzzle", .Icon = "play", .Badge = "+50 XP"});
  sheet.Button("Hard", {.Text = "Hard", .Badge = "+80 XP"});
  sheet.Button("Ghost", "Unlimited");
}

// Stacks the title bar, the row of powers, the board, the hint and the keys. Only the board grows,
// so it takes the height the others leave.
void CrosswordPage(Builder ui) {
  auto page = ui.Filling("Page");
  page.Add<Column>(Column::Options{.ExpandWidth = true});

  auto bar = page.Row({.Spacing = 11, .Padding = {22, 22, 20, 8}, .Stretch = false});
  bar.Round("back");
  auto title = bar.Column({.Grow = 1});
  title.Text("heading", "Crossword");
  title.Text("small", "26 December");
  bar.Pill("coin", "1,240");
  bar.Round("gear");

  auto powers = page.Row({.Spacing = 5, .Padding = Margins::Of(22, 9)});
  auto check = powers.Row({.Height = 51, .Spacing = 11, .Padding = Margins::Of(15, 0), .Stretch = false}).Boxed("pill");
  check.Text("pill", "Auto-check");
  // Set by hand, so that the picture shows the switch in its on state.
  check.Switch().SetIsOn(true);
  Power(powers, "bulb", "Letter", "60");
  Power(powers, "bomb", "Bomb", "90");

  Board(page);

  // Two rows, one in the other: the outer one keeps a distance of 13 to the sides, and the inner
  // one carries the box. With a single row the box would reach the edge, since padding lies inside
  // it.
  auto hint = page.Row({.Padding = Margins::Of(13, 0)})
                  .Row({.Height = 82, .Grow = 1, .Spacing = 10, .Padding = Margins::Of(9, 0), .Stretch = false})
                  .Boxed("hint");
  hint.Round("back");
  auto clue = hint.Column({.Grow = 1, .Members = Align::Left});
  clue.Text("card", "11 across");
  clue.Text("strong", "What a fashion follows");
  hint.Round("next");

  // The three rows have 10, 9 and 7 keys of the same width, so the lower ones are narrower than
  // the first.
  auto keys = page.Column({.Spacing = 11, .Padding = {13, 13, 17, 24}});
  Keys(keys, "QWERTYUIOP");
  Keys(keys, "ASDFGHJKL");
  Keys(keys, "ZXCVBNM");
}

}
