#pragma once
#include "mirel/games/crossword/TileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Crossword {

class CrosswordPuzzle;
struct CrosswordGrid;

// The grid, in play and as a picture: on the completion screen and in the tutorial. It never changes a puzzle.
class BoardController : public Component {
public:
  static BoardController& In(Builder area);

  void CreateBoard(const CrosswordGrid&);     // with nothing selected; a block is a gap
  void RefreshBoard(const CrosswordPuzzle&);  // letters and cursor; a solved grid has no cursor
  Node& TileAt(Coordinates) const;

  Task<> Entry();  // row by row; taps count when it is over
  void AnimatePuzzleWrong();
  Task<> AnimatePuzzleEnding();  // a wave from left to right; it is over when it reaches the last column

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
