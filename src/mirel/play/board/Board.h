#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/ui/Builder.h"
#include "platform/input/Pointer.h"
#include "platform/object/Signal.h"

namespace Mirel::Play {

// Shows tiles in the middle of this node. The origin is the upper left corner of the board, and y points down.
class Board : public Component, public PointerListener {
public:
  static Board& In(Builder area);

  // The board is drawn as large as its room, but at most `maxScale` times this size.
  void SetSize(Vec2 size, float maxScale = 1);
  void Clear();

  // Adds a piece that takes no presses, such as a frame. Later pieces are in front of earlier ones.
  Builder AddPiece(std::string name, Vec2 corner, Vec2 size);
  // Adds a piece that can be pressed. It is named by TileName.
  Builder AddTile(int x, int y, Vec2 corner, Vec2 size);
  void RemoveTile(const Node& piece);         // the piece stays, and takes no presses any more
  static std::string TileName(int x, int y);  // such as "Tile-3-0"

  struct Tile {
    int X, Y;
    Ref<Node> Piece;
  };
  const std::vector<Tile>& Tiles() const { return tiles_; }
  const Tile* TileAt(const Pointer&) const;  // null if the pointer is in a gap or beside the board
  Node& Content() const { return *content_; }

  Signal<int /*x*/, int /*y*/> OnTap;

  bool Press(const Pointer&) override { return true; }
  void Click(const Pointer&) override;

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override { Fit(); }

private:
  void Fit();

  Ref<Node> frame_, content_;  // the frame is scaled to fit, and the content can be animated
  float maxScale_ = 1;
  std::vector<Tile> tiles_;
};

}
