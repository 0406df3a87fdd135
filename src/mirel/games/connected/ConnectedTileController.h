#pragma once
#include "mirel/games/connected/ConnectedPuzzle.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Connected {

class ConnectedTileController : public Component {
public:
  static constexpr Vec2 Size{134, 135};

  static ConnectedTileController& In(Builder tile, const ConnectedWord&);

  void UpdateState(const ConnectedWord&);
  void ShowWrong();  // shown until the next UpdateState
  Motion PlayWrongAnim();
  Motion PlayCorrectAnim();
  // Until the tile has arrived, a press at its old place is still for this tile: the player aimed before it moved.
  Motion PlayMove(Vec2 place);

private:
  void AddHint(ConnectedTileColor);

  Ref<DsImageSolid> face_;
  Ref<DsText> text_;
  Ref<Node> trim_, hint_, cross_;
};

}
