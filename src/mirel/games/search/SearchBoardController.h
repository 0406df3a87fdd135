#pragma once
#include <map>

#include "mirel/games/search/SearchPuzzle.h"
#include "mirel/games/search/SearchSelectionSnakeController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Search {

// Shows the theme and the grid, in play and in pictures. It never changes a puzzle.
class SearchBoardController : public Component {
public:
  static SearchBoardController& In(Builder area);

  void DrawBoard(const SearchPuzzle&);     // includes hints and the words that were found
  void DrawSolution(const SearchPuzzle&);  // shows all words as found
  void UpdateHints(const SearchPuzzle&);
  void PopHint(SearchTilePosition);  // animates a new hint
  SearchSelectionSnakeController& InstantiateSelectionSnake(const SearchSelection&);

  std::optional<SearchTilePosition> GetTileUnderPointer(Vec2 world) const;
  // Returns the tile nearest to the touch that lies in a straight line with `first`.
  SearchTilePosition GetValidTileByTouchPosition(Vec2 world, SearchTilePosition first) const;
  Node& TileOf(SearchTilePosition position) const { return *tiles_.at(position).Cell; }
  Vec2 CenterOf(SearchTilePosition) const;  // the position for the ends of snakes

private:
  struct Tile {
    Ref<Node> Cell, Hint;  // `Hint` is created when it is first needed
  };

  void DrawGrid(const SearchPuzzle&);
  void ShowHint(Tile&, SearchSnakeColor);

  Ref<Play::Board> board_;
  Ref<Node> snakes_;
  std::map<SearchTilePosition, Tile> tiles_;
};

}
