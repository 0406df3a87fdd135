#pragma once
#include "mirel/games/cryptogram/CryptogramBoardController.h"
#include "mirel/play/board/ScrollController.h"
#include "platform/input/PointerAction.h"

namespace Mirel::Cryptogram {

// The room of the board in play. A long quotation shrinks a little to fit into it, and beyond that it scrolls.
class CryptogramScrollController : public Component {
public:
  static CryptogramScrollController& Add(Builder& body);

  void CreateBoard(const CryptogramPuzzle&);
  void CenterOnTile(int index);  // scrolls no further than it takes to show it

  Ref<CryptogramBoardController> Board;
  Signal<bool /*touched*/> Scrolling;

protected:
  void Created() override;
  void Enabled() override { touches_.Enable(Owner()); }
  void Disabled() override { touches_.Disable(); }
  void PlaceChanged() override { FitBoard(); }

private:
  void FitBoard();

  Ref<Play::ScrollController> scroll_;
  PointerAction touches_;
};

}
