#pragma once
#include "mirel/games/hashtag/HashtagTiles.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Hashtag {

// Shows one tile. Its node stays in its cell; what moves is the body below it. A correct tile lies flat and has a tick,
// one in the wrong place is round.
class HashtagTileController : public Component {
public:
  static constexpr float Side = 91;

  static HashtagTileController& In(Builder cell, const HashtagTile&);

  const HashtagTile& Tile() const { return tile_; }  // as it is shown
  Node& Body() const { return *body_; }
  void UpdateState(TileState);            // it jumps if it has become correct
  void Exchange(HashtagTileController&);  // letter and colour

  void StartDrag();
  void FollowTouchPoint(Vec2 world);
  void HoverOver(const HashtagTileController&);  // at its corner, so that its letter can still be read
  Motion EndDrag();                              // back into its cell

  void SwipeFeedback();                           // a letter has landed on it
  Motion SwitchFeedback(HashtagTileController&);  // the two change places in the air
  Motion OutFeedback();                           // its part in the wave of a win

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

// A loose copy of a tile.
class HashtagDraggedTileController : public Component {
public:
  void SetValue(HashtagTileController&);

  Ref<HashtagTileController> TileController;  // the original
};

}
