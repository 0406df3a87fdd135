#pragma once
#include "mirel/games/connected/ConnectedPuzzle.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Connected {

// One word on a card. A chosen card sinks and shows its back; a revealed one wears its group's colour and sign.
class ConnectedTileController : public Component {
public:
  static constexpr Vec2 Size{134, 135};

  static ConnectedTileController& In(Builder tile, const ConnectedWord&);

  void UpdateState(const ConnectedWord&);
  void ShowWrong();  // until the next UpdateState
  Motion PlayWrongAnim();
  Motion PlayCorrectAnim();

private:
  void AddHint(ConnectedTileColor);

  Ref<DsImageSolid> face_;
  Ref<DsText> text_;
  Ref<Node> trim_, hint_, cross_;
};

}
