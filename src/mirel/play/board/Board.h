#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/input/Pointer.h"
#include "platform/object/Signal.h"

namespace Mirel::Play {

// Tiles in a space of their own, which is fitted into the middle of this node and follows its size. That space has its
// origin in the upper left corner and y pointing down, as puzzles count their rows.
class Board : public Component, public PointerListener {
public:
  static Board& In(Builder area);  // adds a board to that node

  // Sets the size of the whole board. It is drawn as large as its room, but at most `maxScale` times this size.
  void SetSize(Vec2 size, float maxScale = 1);
  void Clear();

  // A piece that takes no taps: a tray, a frame. Later pieces lie above earlier ones.
  Builder AddPiece(std::string name, Vec2 corner, Vec2 size);
  // A piece that can be tapped, named by TileName.
  Builder AddTile(int x, int y, Vec2 corner, Vec2 size);
  static std::string TileName(int x, int y);  // "Tile-3-0": how scripts find it

  struct Tile {
    int X, Y;
    Ref<Node> Piece;
  };
  const std::vector<Tile>& Tiles() const { return tiles_; }
  const Tile* TileAt(const Pointer&) const;  // null when the pointer is in a gap or beside the board
  Node& Content() const { return *content_; }

  Signal<int /*x*/, int /*y*/> OnTap;

  bool Press(const Pointer&) override { return true; }
  void Click(const Pointer&) override;

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override { Fit(); }

private:
  void Fit();

  Ref<Node> frame_, content_;  // the frame is scaled to fit; the content is free to be animated
  float maxScale_ = 1;
  std::vector<Tile> tiles_;
};

}
