/*
 * Builds a page with two long lists whose cells are reused: a row of badges that scrolls sideways
 * and a ranking of 10,000 players. A template makes an empty cell, and a controller tells the
 * number of items and fills a cell for a given place. What a cell shows is computed from its
 * place, so no data is stored and a place looks the same each time it comes back.
 */
#include "drive/gallery/Gallery.h"
#include "pelto/design/DsImage.h"
#include "pelto/lists/RecyclableScrollRect.h"
#include "pelto/ui/TextController.h"

namespace Drive {

namespace {

// Keeps the parts of a cell that change, so SetCell can fill them without searching the nodes.
struct Player : ICell {
  Ref<TextController> Rank, Name, Points;
  Ref<DsImage> Avatar;
};

const Template<Player> PlayerTemplate = [](Builder& ui) -> Player& {
  auto row = ui.Row({.Spacing = 14, .Padding = {.Left = 18, .Right = 22}, .Stretch = false}).Boxed("card");
  auto& player = row.Add<Player>();
  player.Rank = row.Text("small", "", {.Width = 62});
  player.Avatar = row.Icon("avatar-1", 46);
  player.Name = row.Text("strong", "", {.Grow = 1});
  player.Points = row.Text("pill", "");
  return player;
};

class Ranking : public RecyclableScrollController<Player> {
  int GetItemCount() const override { return 10'000; }
  // A cell may still show another player, so each changing part has to be set here. Places count
  // from 0 and ranks from 1.
  void SetCell(Player& player, int place) override {
    constexpr const char* names[] = {"Ana", "Bruno", "Çağla", "Diego", "Élodie", "Fjodor", "Greta", "Hugo"};
    player.Rank->SetText(fmt::format("{}.", place + 1));
    // Gives 1 to 12. As 7 and 12 have no common factor, 12 places in a row get 12 different
    // pictures: place 3 gets 21 % 12 + 1, or 10.
    player.Avatar->SetSprite(fmt::format("avatar-{}", place * 7 % 12 + 1));
    // Names and letters step at different rates, so pairs repeat late. Place 1 becomes "Fjodor L",
    // from name 5 and letter 11.
    player.Name->SetText(fmt::format("{} {}", names[place * 5 % 8], char('A' + place * 11 % 26)));
    // Falls by 8 with each place and stays above zero: the last one, 9,999, has 10,008 points.
    player.Points->SetText(fmt::format("{}", 90'000 - place * 8));
  }
  // Init waits until the start because the page assigns the list after adding the controller.
  void Started() override { Init(); }
};

struct Badge : ICell {
  Ref<DsImage> Picture;
};

const Template<Badge> BadgeTemplate = [](Builder& ui) -> Badge& {
  auto cell = ui.Column({.Stretch = false});
  auto& badge = cell.Add<Badge>();
  badge.Picture = cell.Icon("badge-star", 84);
  return badge;
};

class Badges : public RecyclableScrollController<Badge> {
  int GetItemCount() const override { return 400; }
  void SetCell(Badge& badge, int place) override {
    constexpr const char* games[] = {"crossword", "sudoku", "flame", "tangle", "star", "search", "calendar", "rungle"};
    // The eight pictures repeat, so place 9 shows "sudoku" again.
    badge.Picture->SetSprite(fmt::format("badge-{}", games[place % 8]));
  }
  void Started() override { Init(); }
};

void Jumps(Builder& ui, RecyclableScrollRect& list) {
  auto row = ui.Row({.Height = 66, .Spacing = 10, .Padding = Margins::Of(22, 4)});
  // The places count from 0, so the 5,000th is 4,999. The last one has to follow the number of
  // items in Ranking.
  for (auto [title, place] : {std::pair("First", 0), {"5,000th", 4'999}, {"Last", 9'999}})
    row.Button("Ghost", {.Text = title, .Height = -1, .Grow = 1}).OnClick.Subscribe([&list, place] {
      list.ScrollToIndex(place);
    });
}

}

void BuildListsPage(Builder& ui) {
  ui.Add<Column>(Column::Options{.ExpandWidth = true});
  auto& badges = ui.List(
      BadgeTemplate,
      {.CellSize = {94, 0}, .ContentStartMargin = 17, .ContentEndMargin = 17, .Direction = DirectionType::Horizontal},
      {.Height = 104});
  ui.Add<Badges>().RecyclableScrollRect = badges;

  // Created before the list so that the buttons lie above it, but filled at the end, as they need
  // the list to scroll.
  auto jumps = ui.Column({});
  auto middle = ui.Column({.Grow = 1, .Padding = Margins::Of(22, 0)});
  auto& players = middle.List(PlayerTemplate,
                              {.CellSize = {0, 76}, .Spacing = 10, .ContentStartMargin = 10, .ContentEndMargin = 20});
  ui.Add<Ranking>().RecyclableScrollRect = players;
  Jumps(jumps, players);
}

}
