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

// One letter of the quotation as a ticket: the letter above, its number on a stub. The stub comes off when all cells of
// that number are filled. A locked ticket shows neither, and points at the neighbours that hold it.
class CryptogramTileController : public Component {
public:
  static constexpr Vec2 Size{45, 79};
  static constexpr float StubHeight = 26;

  static CryptogramTileController& In(Builder tile);

  // What has changed since the last call is animated: a letter that has arrived, a lock that has opened.
  void Show(const CryptogramLetter&, TileMark);

  void ShowWrong(const std::string& typed);            // until the next Show
  Motion PlayIncorrectAnim(const std::string& typed);  // shows it for a moment
  Motion PlayCorrectAnim();
  Motion WinAnimation();

private:
  void AddLock();
  void Paint();
  void PlayUnlockAnimation();

  CryptogramLetter cell_;
  TileMark mark_{};
  bool flashing_ = false;  // it is painted as right or wrong

  Ref<Node> card_, leftArrow_, rightArrow_;
  Ref<DsImageSolid> ticket_, face_;
  Ref<DsText> letter_, number_;
  Ref<CanvasGroup> lock_;  // only of a cell that was locked
  Motion flash_;
};

}
