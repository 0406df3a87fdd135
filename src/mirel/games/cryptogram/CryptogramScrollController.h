#pragma once
#include "mirel/games/cryptogram/CryptogramBoardController.h"
#include "mirel/play/board/ScrollController.h"

namespace Mirel::Cryptogram {

// The room of the board in play. A long quotation shrinks a little to fit into it, and beyond that it scrolls.
class CryptogramScrollController : public Component {
public:
  static CryptogramScrollController& Add(Builder& body);

  void CreateBoard(const CryptogramPuzzle&);
  void CenterOnTile(int index);  // scrolls no further than it takes to show it

  Ref<CryptogramBoardController> Board;

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override { FitBoard(); }

private:
  void FitBoard();

  Ref<Play::ScrollController> scroll_;
};

}
