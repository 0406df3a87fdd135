#pragma once
#include "mirel/games/crossword/TileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Crossword {

class CrosswordPuzzle;
struct CrosswordGrid;

class BoardController : public Component {
public:
  static BoardController& In(Builder area);

  void CreateBoard(const CrosswordGrid&);
  void RefreshBoard(const CrosswordPuzzle&);  // a solved grid has no cursor
  Node& TileAt(Coordinates) const;

  Task<> Entry();  // until this is done, presses have no effect
  void AnimatePuzzleWrong();
  Task<> AnimatePuzzleEnding();

  Signal<Coordinates> OnClickTile;

private:
  struct Square {
    Coordinates Place;
    Ref<TileController> Tile;
  };

  Ref<Play::Board> board_;
  std::vector<Square> squares_;  // in the order of the grid's tiles
  bool entering_ = false;
  Motion shake_;
};

}
