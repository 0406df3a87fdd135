#pragma once
#include <map>

#include "mirel/games/search/SearchPuzzle.h"
#include "mirel/games/search/SearchSelectionSnakeController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Search {

// The grid under its theme, in play and as a picture. It never changes a puzzle.
class SearchBoardController : public Component {
public:
  static SearchBoardController& In(Builder area);

  void DrawBoard(const SearchPuzzle&);     // with its hints and the words that have a colour
  void DrawSolution(const SearchPuzzle&);  // with all words
  void UpdateHints(const SearchPuzzle&);
  void PopHint(SearchTilePosition);  // a mark that is new catches the eye
  SearchSelectionSnakeController& InstantiateSelectionSnake(const SearchSelection&);

  std::optional<SearchTilePosition> GetTileUnderPointer(Vec2 world) const;
  // The nearest tile that lies on a straight line from `first`.
  SearchTilePosition GetValidTileByTouchPosition(Vec2 world, SearchTilePosition first) const;
  Node& TileOf(SearchTilePosition position) const { return *tiles_.at(position).Cell; }
  Vec2 CenterOf(SearchTilePosition) const;  // for snakes

private:
  struct Tile {
    Ref<Node> Cell, Hint;  // the mark is made when it is first needed
  };

  void DrawGrid(const SearchPuzzle&);
  void ShowHint(Tile&, SearchSnakeColor);

  Ref<Play::Board> board_;
  Ref<Node> snakes_;
  std::map<SearchTilePosition, Tile> tiles_;
};

}
