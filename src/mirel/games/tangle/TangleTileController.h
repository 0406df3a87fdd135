/*
 * Declares the tile used for the letters of the board, from both the player's words and the
 * finishing word. It takes presses itself and reports clicks through OnClick, leaving selection to
 * its owner.
 */
#pragma once
#include "mirel/games/tangle/TangleLines.h"
#include "platform/input/Pointer.h"
#include "platform/motion/Motion.h"
#include "platform/object/Signal.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Tangle {

// Letters of the finishing word can't be pressed.
class TangleTileController : public Component, public PointerListener {
public:
  static TangleTileController& In(Builder tile, bool isEndLine);

  void Show(const Rung::Letter&, bool changed);
  void SetSelected(bool);
  void Refuse(const std::string& capital);
  void DoCorrectAnim();

  Signal<> OnClick;

  bool Press(const Pointer&) override;
  void Release(const Pointer&) override;
  void Click(const Pointer&) override { OnClick.Emit(); }

private:
  void Paint();

  Ref<DsImageSolid> face_;
  Ref<DsText> label_;
  Ref<DsImage> tick_;
  Ref<Node> cursor_;
  // The letter at rest; Refuse changes just the label.
  Rung::Letter letter_;
  bool isEndLine_ = false, changed_ = false, selected_ = false;
  // The one running animation, completed before the next starts.
  Motion move_;
};

}
