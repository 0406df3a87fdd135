/*
 * Draws the welcome picture: a small crossword around the game's name, with icons of games and
 * rewards about it. Tiles and ornaments are given in squares, and Piece turns these into fractions
 * of the picture, so everything scales with it. When the pieces exist, they pop up in the order in
 * which they were added.
 */
#include "mirel/screens/consent/WelcomePicture.h"

#include "mirel/widgets/tutorial/Samples.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsText.h"
#include "platform/layout/Fitters.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/text/Letters.h"
#include "platform/text/Utf.h"

namespace Mirel::Consent {

namespace {

// Positions and sizes are measured in squares of the crossword, from the upper left corner of the picture.
constexpr Vec2 Squares = {8, 7};

struct Tile {
  char32_t Letter;
  Vec2 Middle;
  const char* Look;
  const char* Ink = "ink";
};

std::vector<Tile> Tiles() {
  Tutorial::Samples samples("Welcome");
  Letters name = "MIREL", down = samples.Text("Down"), across = samples.Text("Across");

  std::vector<Tile> tiles;
  for (int place = 0; place < name.Count(); place++)
    tiles.push_back({name[place], {1.5f + float(place), 2.5f}, "welcome-name", "on-brand"});
  for (int place : {0, 2, 4}) tiles.push_back({down[place], {4.5f, 1.5f + float(place)}, "tile"});
  for (int place = 0; place < across.Count(); place++)
    tiles.push_back({across[place], {3.5f + float(place), 4.5f}, "tile-word"});
  // The last letter of the across word looks like the square being filled in.
  tiles.back().Look = "tile-selected";
  return tiles;
}

struct Ornament {
  const char* Icon;
  Vec2 Middle;
  float Size;
  float Tilt;  // in degrees
};
constexpr Ornament Games[] = {
    {"sudoku", {0.85f, 0.95f}, 1.25f, 9},   {"crossword", {2.8f, 0.75f}, 1.2f, -7},
    {"permuto", {6.15f, 0.85f}, 1.3f, 8},   {"connected", {7.2f, 2.7f}, 1.2f, -10},
    {"search", {6.5f, 6.15f}, 1.25f, 7},    {"tangle", {2.7f, 6.15f}, 1.2f, -8},
    {"wordchain", {1.1f, 4.3f}, 1.35f, 10},
};
constexpr Ornament Rewards[] = {
    {"star", {7.5f, 1.1f}, 0.5f, -14},
    {"coin", {0.9f, 5.95f}, 0.55f, 0},
    {"flame", {2.45f, 3.75f}, 0.55f, -8},
};

Builder Piece(Builder& picture, std::string name, Vec2 middle, float size) {
  // Anchors count upwards from the lower edge, but positions count downwards. The "M" at {1.5,
  // 2.5} gets about {0.19, 0.64}.
  Vec2 at = {middle.X / Squares.X, 1 - middle.Y / Squares.Y};
  Vec2 half = {size / 2 / Squares.X, size / 2 / Squares.Y};
  auto piece = picture.Filling(std::move(name));
  piece.Here.Place.SetAnchors({at - half, at + half});
  return piece;
}

void AddTile(Builder& picture, const Tile& tile) {
  // Slightly less than a whole square, which leaves a gap of 0.07 between neighbours.
  auto square = Piece(picture, "Square", tile.Middle, 0.93f).Boxed(tile.Look);
  square.Letter("letter", ToUtf8(tile.Letter)).SetColor(DsColorComponent(tile.Ink));
}

void AddGame(Builder& picture, const Ornament& game) {
  auto patch = Piece(picture, "Patch", game.Middle, game.Size).Boxed("wash", std::string(game.Icon) + "-wash");
  patch.Here.Place.SetRotation(game.Tilt);
  auto icon = patch.Filling("Icon");
  // Leaves a margin of 18% on each side, so the icon covers the middle 64% of its patch.
  icon.Here.Place.SetAnchors({{0.18f, 0.18f}, {0.82f, 0.82f}});
  icon.Add<DsImage>(game.Icon);
}

void AddReward(Builder& picture, const Ornament& reward) {
  auto icon = Piece(picture, "Icon", reward.Middle, reward.Size);
  icon.Here.Place.SetRotation(reward.Tilt);
  icon.Add<DsImage>(reward.Icon);
}

void PopUpOneByOne(Node& picture) {
  Sequence entrance(picture);
  double start = 0.1;
  for (auto& piece : picture.Children()) {
    // Hides the piece at once; otherwise it would be seen at full size before its turn.
    piece->Place.SetScale(0);
    entrance.Insert(start, Animate(*piece).Scale(1, 0.25f).With(Ease::OutBack));
    // Much shorter than the 0.25 seconds of one animation, so the pieces overlap: the third starts
    // at 0.15, when the first is still growing.
    start += 0.025;
  }
}

}

void AddWelcomePicture(Builder& area) {
  auto picture = area.Pinned("WelcomePicture", {}, {});
  // Keeps the ratio of 8 to 7, without which the squares would be stretched.
  picture.Add<AspectFitter>(AspectFitter::Mode::FitInParent, Squares.X / Squares.Y);
  for (auto& tile : Tiles()) AddTile(picture, tile);
  for (auto& game : Games) AddGame(picture, game);
  for (auto& reward : Rewards) AddReward(picture, reward);
  // Has to follow the loops, because it animates only the children that exist by now.
  PopUpOneByOne(picture.Here);
}

}
