#pragma once
#include "mirel/games/cryptogram/CryptogramLetter.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Platform {
class CanvasGroup;
}

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Cryptogram {

enum class TileMark { None, SameNumber, Selected };

// A ticket with a letter and, on a stub, its number. The stub comes off when all cells with that number are filled.
class CryptogramTileController : public Component {
public:
  static constexpr Vec2 Size{45, 79};
  static constexpr float StubHeight = 26;

  static CryptogramTileController& In(Builder tile);

  void Show(const CryptogramLetter&, TileMark);

  void ShowWrong(const std::string& typed);  // shown until the next Show
  Motion PlayIncorrectAnim(const std::string& typed);
  Motion PlayCorrectAnim();
  bool IsFlashing() const { return flash_.Active(); }  // true during the two animations above
  Motion WinAnimation();

private:
  void AddLock();
  void Paint();
  void PlayUnlockAnimation();

  CryptogramLetter cell_;
  TileMark mark_{};
  bool flashing_ = false;  // the tile has the colour of a right or a wrong letter for a moment

  Ref<Node> card_, leftArrow_, rightArrow_;
  Ref<DsImageSolid> ticket_, face_;
  Ref<DsText> letter_, number_;
  Ref<CanvasGroup> lock_;  // null if the cell was never locked
  Motion flash_;
};

}
