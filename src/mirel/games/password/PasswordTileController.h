#pragma once
#include "mirel/games/password/PasswordAttemptValidator.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Password {

// The first three values are those of LetterValidationState. Tiles in rows below the current one are Waiting.
enum class TileState { DoesNotExist, WrongPlace, Correct, Normal, Selected, Waiting, Invalid };

inline TileState StateOf(LetterValidationState mark) { return TileState(mark); }

// A mark has not only a colour but also a shape: a ticked square, a disc or a hollow.
class PasswordTileController : public Component {
public:
  static PasswordTileController& In(Builder tile);

  void SetLetter(const std::string& capital);
  void SetState(TileState);
  void Pop();  // called when a letter was typed
  void SetInvalidState();

  // Both animations begin 0.2 s later for each column, so that they run along the row.
  Motion SetStateAndAnimate(TileState, int column);
  Motion PlayCompleteAnimation(int column);

private:
  void Paint(TileState);

  Ref<DsImageSolid> face_;
  Ref<DsText> letter_;
  Ref<Node> tick_, cursor_, dot_;
  TileState state_ = TileState::Waiting;
  Motion move_;
};

}
