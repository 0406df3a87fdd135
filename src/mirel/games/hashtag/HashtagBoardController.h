/*
 * Declares the component that owns the drawn Hashtag board and finds its tiles by cell or by
 * pointer.
 */
#pragma once
#include <map>

#include "mirel/games/hashtag/HashtagTileController.h"
#include "mirel/play/board/Board.h"

namespace Platform {
class Culture;
}

namespace Mirel::Hashtag {

class HashtagBoardController : public Component {
public:
  static HashtagBoardController& In(Builder area);

  void DrawBoard(std::span<const HashtagTile>, const Culture&);
  void ValidateAnimation(std::span<const HashtagTile>);  // changes the tiles to the colours of these

  // The cell must have been drawn: at throws std::out_of_range for a cell without a tile.
  HashtagTileController& TileOf(HashtagCell cell) const { return *tiles_.at(cell); }
  // Null when the point is on no tile, as in the gaps between them.
  HashtagTileController* GetTileUnderPointer(Vec2 world) const;
  Vec2 NearestPointOnBoard(Vec2 world) const;

  Motion BoardVictoryAnimation();
  Motion BoardLoseAnimation();

private:
  void AddBands(std::span<const HashtagTile>);

  Ref<Play::Board> board_;
  std::map<HashtagCell, Ref<HashtagTileController>> tiles_;
};

}
