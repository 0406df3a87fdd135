/*
 * Builds a page with a small letter board above a clue. Each character of Rows other than a space
 * becomes a tile, placed around the middle of the board. SampleBoard then shrinks the board to the
 * room it has, lets the tiles pop up in turn and marks the tile that is tapped.
 */
#include "drive/gallery/Gallery.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/design/DsText.h"
#include "platform/frame/Engine.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"
#include "platform/scene/Camera.h"
#include "platform/scene/Drawing.h"

namespace Drive {

namespace {

// A space leaves a hole and a dot makes a tile without a letter. Each row needs 8 characters, as
// the loops below read 6 rows of 8.
constexpr const char* Rows[] = {" HARBOR ", "COCOA IT", "A TR    ", "TIDE IDE", " ..... .", "... ...."};
// Step is the distance between the middles of two tiles, so a gap of 5 is left between them.
constexpr float Step = 68, Side = 63;

// The tiles listen to the pointer themselves, as the tiles of the games do.
class SampleBoard : public Component {
public:
  Ref<Node> Tiles;

protected:
  void Started() override {
    Fit();
    for (auto& tile : Tiles->Children()) {
      // Tiles start in the order they were added, 0.03 seconds apart, so the one with index 10
      // waits 0.3 seconds.
      float pause = 0.03f * float(tile->SiblingIndex());
      tile->Place.SetScale(0);
      Animate(*tile).Scale(1, 0.3f).With(Ease::OutBack).After(pause);
    }
  }
  void Enabled() override {
    touch_.Performed = [this](const Pointer& pointer) { Tap(Camera::Main()->ToWorld(pointer.Position)); };
    touch_.Enable(Owner());
  }
  void Disabled() override { touch_.Disable(); }

private:
  void Fit() {
    // The size of the area is read right below, so the layout has to be done by then.
    LayoutNow();
    Vec2 room = Place().Size(), board{8 * Step, 6 * Step};
    // The smallest of the three keeps the board's proportions and never enlarges it. The board is
    // 544 by 408, so a room of 408 by 600 gives a scale of 0.75.
    Tiles->Place.SetScale(std::min({room.X / board.X, room.Y / board.Y, 1.0f}));
  }

  void Tap(Vec2 point) {
    for (auto& tile : Tiles->Children())
      if (tile->Place.WorldArea().Contains(point)) Select(*tile);
  }

  void Select(Node& tile) {
    // The former tile is reset first. In the other order, a second tap on the same tile would take
    // its mark away.
    if (selected_) selected_->Find<DsImageSolid>()->SetSolidPreset("tile");
    selected_ = tile;
    tile.Find<DsImageSolid>()->SetSolidPreset("tile-selected");
    Sequence(tile)
        .Append(Animate(tile).Scale(1.12f, 0.1f).With(Ease::OutSine))
        .Append(Animate(tile).Scale(1, 0.15f).With(Ease::OutBack));
  }

  PointerAction touch_;
  Ref<Node> selected_;
};

void Tile(Builder& tiles, int column, int row, char letter) {
  // Half of 7 and half of 5 put the middle of the board at zero. Column 0 in row 0 lies at -238,
  // 170, and later rows go down.
  Vec2 at{(float(column) - 3.5f) * Step, (2.5f - float(row)) * Step};
  auto tile = tiles.Pinned("Tile", {}, {Side, Side}, at).Boxed("tile");
  if (letter != '.') tile.Letter("letter", std::string(1, letter)).SetColor(row == 0 ? "brand" : "ink");
}

}

void BuildBoardPage(Builder& ui) {
  ui.Add<Column>(Column::Options{.ExpandWidth = true});
  auto area = ui.Child("Area", {.Grow = 1});
  auto tiles = area.Pinned("Tiles", {}, {});
  area.Add<SampleBoard>().Tiles = tiles.Here;
  for (int row = 0; row < 6; row++)
    for (int column = 0; column < 8; column++)
      if (char letter = Rows[row][column]; letter != ' ') Tile(tiles, column, row, letter);

  auto footer = ui.Column({.Padding = {.Left = 13, .Right = 13, .Bottom = 20}});
  auto clue = footer.Panel("hint", {.Height = 82, .Padding = Margins::Of(20, 10), .Members = Align::Left});
  clue.Text("strong", "11 across");
  clue.Text("strong", "What a fashion follows");
}

}
