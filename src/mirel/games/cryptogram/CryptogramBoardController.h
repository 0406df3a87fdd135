#pragma once
#include "mirel/games/cryptogram/CryptogramPuzzle.h"
#include "mirel/games/cryptogram/CryptogramTileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Cryptogram {

// The quotation in centred rows that never split a word: in play, and as a picture on the completion screen and in the
// tutorial. It never changes a puzzle. A cell's tile is named after its index: "Tile-17-0".
class CryptogramBoardController : public Component {
public:
  static CryptogramBoardController& In(Builder area);

  void CreateBoard(const CryptogramPuzzle&, float maxScale = 1.25f);  // with nothing selected
  // Shows the cells as they are now, and marks one of them and all that have its number.
  void UpdateTileStates(const CryptogramPuzzle&, const CryptogramLetter* selected);
  CryptogramTileController& GetTileByIndex(int index) const { return *tiles_.at(index); }
  Vec2 Size() const { return size_; }  // before it is fitted into its room

  Task<> BoardVictoryAnimation();

  Signal<int /*index*/> OnClickTile;

private:
  void AddRow(std::span<const CryptogramLetter* const> row, float top);

  Ref<Play::Board> board_;
  std::map<int, Ref<CryptogramTileController>> tiles_;  // of the letters, by index
  Vec2 size_;
};

}
