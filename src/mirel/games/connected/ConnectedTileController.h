#pragma once
#include "mirel/games/connected/ConnectedPuzzle.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Connected {

// A card with one word. A selected card sinks and shows its back. A revealed card has the colour and the sign of its
// group.
class ConnectedTileController : public Component {
public:
  static constexpr Vec2 Size{134, 135};

  static ConnectedTileController& In(Builder tile, const ConnectedWord&);

  void UpdateState(const ConnectedWord&);
  void ShowWrong();  // shown until the next UpdateState
  Motion PlayWrongAnim();
  Motion PlayCorrectAnim();

private:
  void AddHint(ConnectedTileColor);

  Ref<DsImageSolid> face_;
  Ref<DsText> text_;
  Ref<Node> trim_, hint_, cross_;
};

}
