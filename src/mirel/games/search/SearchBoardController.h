#pragma once
#include <map>

#include "mirel/games/search/SearchPuzzle.h"
#include "mirel/games/search/SearchSelectionSnakeController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Search {

class SearchBoardController : public Component {
public:
  static SearchBoardController& In(Builder area);

  void DrawBoard(const SearchPuzzle&);
  void DrawSolution(const SearchPuzzle&);
  void UpdateHints(const SearchPuzzle&);
  void PopHint(SearchTilePosition);
  SearchSelectionSnakeController& InstantiateSelectionSnake(const SearchSelection&);

  std::optional<SearchTilePosition> GetTileUnderPointer(Vec2 world) const;
  // Returns the tile nearest to the touch that lies in a straight line with `first`.
  SearchTilePosition GetValidTileByTouchPosition(Vec2 world, SearchTilePosition first) const;
  Node& TileOf(SearchTilePosition position) const { return *tiles_.at(position).Cell; }
  Vec2 CenterOf(SearchTilePosition) const;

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
