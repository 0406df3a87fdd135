#pragma once
#include "mirel/games/connected/ConnectedTileController.h"
#include "mirel/play/board/Board.h"

namespace Mirel::Connected {

// The cards, and above them a bar for each group that was found. It never changes a puzzle. A word's card is named
// after its index, wherever it lies: "Tile-11-0".
class ConnectedBoardController : public Component {
public:
  static ConnectedBoardController& In(Builder area);

  void CreateBoard(const ConnectedPuzzle&);
  void UpdateTiles(const ConnectedPuzzle&);
  ConnectedTileController& TileOf(int index) const { return *tiles_.at(index); }

  Motion AnimateWrongTiles(const std::vector<int>& words);
  Motion AnimateCorrectTiles(const std::vector<int>& words);
  Motion MoveAllTiles(const ConnectedPuzzle&);                             // to where their words are now
  Motion ShowGroup(const ConnectedGroup&, const std::vector<int>& words);  // its bar takes the place of their cards
  Motion AnimateBoardFinished();

  Signal<int /*index*/> OnClickTile;

private:
  Node& AddBar(const ConnectedGroup&);

  Ref<Play::Board> board_;
  std::map<int, Ref<ConnectedTileController>> tiles_;  // of the words in play, by index
  std::vector<Ref<Node>> bars_;                        // from the top
};

}
