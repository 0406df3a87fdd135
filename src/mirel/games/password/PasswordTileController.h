#pragma once
#include "mirel/games/password/PasswordAttemptValidator.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Password {

// The first three are those of LetterValidationState, in the same order. Waiting is a tile of a row below the current.
enum class TileState { DoesNotExist, WrongPlace, Correct, Normal, Selected, Waiting, Invalid };

inline TileState StateOf(LetterValidationState mark) { return TileState(mark); }

// One letter. Its mark shows in its shape too: a ticked square, a disc, or a hollow.
class PasswordTileController : public Component {
public:
  static PasswordTileController& In(Builder tile);

  void SetLetter(const std::string& capital);
  void SetState(TileState);
  void Pop();  // a letter was typed
  void SetInvalidState();

  // Both begin 0.2 s later for each column, so that they run along the row.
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
