#pragma once
#include "mirel/games/crossword/TileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Crossword {

class CrosswordPuzzle;
struct CrosswordGrid;

// Shows the grid in play, on the completion screen and in the tutorial. It never changes a puzzle.
class BoardController : public Component {
public:
  static BoardController& In(Builder area);

  void CreateBoard(const CrosswordGrid&);     // no tile is selected; blocks are left empty
  void RefreshBoard(const CrosswordPuzzle&);  // updates letters and cursor; a solved grid has no cursor
  Node& TileAt(Coordinates) const;

  Task<> Entry();  // shows the grid row by row; until that is done, presses have no effect
  void AnimatePuzzleWrong();
  // A wave runs through the grid from left to right. The task ends when it reaches the last column.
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
