#pragma once
#include "mirel/games/hashtag/HashtagTiles.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Hashtag {

// The node of this component stays in its cell, and the body below it moves.
class HashtagTileController : public Component {
public:
  static constexpr float Side = 91;

  static HashtagTileController& In(Builder cell, const HashtagTile&);

  const HashtagTile& Tile() const { return tile_; }
  Node& Body() const { return *body_; }
  void UpdateState(TileState);
  void Exchange(HashtagTileController&);  // swaps letter and colour with the other tile

  void StartDrag();
  void FollowTouchPoint(Vec2 world);
  // Moves to a corner of the other tile, so that its letter is still visible.
  void HoverOver(const HashtagTileController&);
  Motion EndDrag();  // moves the tile back into its cell

  void SwipeFeedback();  // called when a letter has landed on the tile
  Motion SwitchFeedback(HashtagTileController&);
  Motion OutFeedback();  // the tile's part of the wave after a win

private:
  void UpdateView();
  Motion Lift();
  Motion Drop();

  HashtagTile tile_;
  Ref<Node> body_, shadow_, tick_;
  Ref<DsImageSolid> face_;
  Ref<DsText> letter_;
  Motion lift_, hover_, feedback_;
};

class HashtagDraggedTileController : public Component {
public:
  void SetValue(HashtagTileController&);

  Ref<HashtagTileController> TileController;  // the tile that was copied
};

}
