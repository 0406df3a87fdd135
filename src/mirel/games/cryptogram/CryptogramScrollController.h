#pragma once
#include "mirel/games/cryptogram/CryptogramBoardController.h"
#include "mirel/play/board/ScrollController.h"

namespace Mirel::Cryptogram {

// A long quotation is made a little smaller to fit. If it would become too small, it scrolls.
class CryptogramScrollController : public Component {
public:
  static CryptogramScrollController& Add(Builder& body);

  void CreateBoard(const CryptogramPuzzle&);
  void CenterOnTile(int index);  // scrolls only as far as needed to show the tile

  Ref<CryptogramBoardController> Board;

protected:
  void Created() override { MindPlace(); }
  void PlaceChanged() override { FitBoard(); }

private:
  void FitBoard();

  Ref<Play::ScrollController> scroll_;
};

}
