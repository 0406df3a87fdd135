#pragma once
#include "mirel/games/permuto/PermutoColors.h"
#include "mirel/play/board/Board.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Permuto {

// The tiles, in play and as a picture. A tile that the puzzle fills after DrawBoard stays empty here until Reveal.
class PermutoBoardController : public Component {
public:
  static constexpr float TileSide = 61;
  static PermutoBoardController& In(Builder area);
  static Vec2 SizeOf(const PermutoGrid&);

  void DrawBoard(const PermutoGrid&, const PermutoColors&);
  Node& GetTile(Cell cell) const { return tiles_.at(cell).Ground->Owner(); }
  void Reveal(Cell);
  void OfferEmptyTiles(bool offered);  // marks them as something to choose from

  Task<> EntryAnimation();  // taps count when it is over
  Task<> BoardVictoryAnimation();
  Task<> BoardLoseAnimation();

  Signal<Cell> OnClickTile;

private:
  struct Tile {
    Ref<DsImageSolid> Ground;
    Ref<Node> FilledData;
  };
  void AddTile(const PermutoTile&);

  Ref<Play::Board> board_;
  PermutoColors colors_;
  std::map<Cell, Tile> tiles_;
  bool entering_ = false;
};

}
