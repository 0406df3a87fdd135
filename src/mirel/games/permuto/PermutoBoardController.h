#pragma once
#include "mirel/games/permuto/PermutoColors.h"
#include "mirel/play/board/Board.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Permuto {

// A tile that the puzzle fills after DrawBoard stays empty here until Reveal.
class PermutoBoardController : public Component {
public:
  static constexpr float TileSide = 61;
  static PermutoBoardController& In(Builder area);
  static Vec2 SizeOf(const PermutoGrid&);

  void DrawBoard(const PermutoGrid&, const PermutoColors&, float maxScale = 1.35f);
  Node& GetTile(Cell cell) const { return tiles_.at(cell).Ground->Owner(); }
  void Reveal(Cell);
  void OfferEmptyTiles(bool offered);  // marks the empty tiles, of which the player can choose one

  Task<> EntryAnimation();  // until this is done, presses have no effect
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
