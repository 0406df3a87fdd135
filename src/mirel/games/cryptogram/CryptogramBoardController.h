#pragma once
#include "mirel/games/cryptogram/CryptogramPuzzle.h"
#include "mirel/games/cryptogram/CryptogramTileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Cryptogram {

// The rows never split a word. A tile is named after its cell's index, such as "Tile-17-0".
class CryptogramBoardController : public Component {
public:
  static CryptogramBoardController& In(Builder area);

  void CreateBoard(const CryptogramPuzzle&, float maxScale = 1.25f);
  void UpdateTileStates(const CryptogramPuzzle&, const CryptogramLetter* selected);
  CryptogramTileController& GetTileByIndex(int index) const { return *tiles_.at(index); }
  Vec2 Size() const { return size_; }  // the size before the board is scaled to fit its room

  Task<> BoardVictoryAnimation();

  Signal<int /*index*/> OnClickTile;

private:
  void AddRow(std::span<const CryptogramLetter* const> row, float top);

  Ref<Play::Board> board_;
  std::map<int, Ref<CryptogramTileController>> tiles_;  // the tiles of the letters, by their index
  Vec2 size_;
};

}
