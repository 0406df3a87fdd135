#pragma once
#include "mirel/games/connected/ConnectedTileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Connected {

// A card is named after the index of its word, such as "Tile-11-0", wherever it lies.
class ConnectedBoardController : public Component {
public:
  static ConnectedBoardController& In(Builder area);

  void CreateBoard(const ConnectedPuzzle&);
  void UpdateTiles(const ConnectedPuzzle&);
  ConnectedTileController& TileOf(int index) const { return *tiles_.at(index); }

  Motion AnimateWrongTiles(const std::vector<int>& words);
  Motion AnimateCorrectTiles(const std::vector<int>& words);
  Motion MoveAllTiles(const ConnectedPuzzle&);
  // The group's bar replaces the cards of its words.
  Motion ShowGroup(const ConnectedGroup&, const std::vector<int>& words);
  Motion AnimateBoardFinished();

  Signal<int /*index*/> OnClickTile;

private:
  Node& AddBar(const ConnectedGroup&);

  Ref<Play::Board> board_;
  std::map<int, Ref<ConnectedTileController>> tiles_;  // by the indices of their words
  std::vector<Ref<Node>> bars_;                        // from the top to the bottom
};

}
