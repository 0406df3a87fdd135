#pragma once
#include "mirel/games/crossword/Tile.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Crossword {

enum class TileState { Default, Selected, CifraSelected };

// Shows one tile: its number and its letter, on a ground that says where the cursor is.
class TileController : public Component {
public:
  static TileController& In(Builder piece, const Tile&);

  // Touches only what has changed. A new letter pops in, and a tile that has become validated is revealed.
  void Refresh(const Tile&, TileState);
  void RevealTile();       // a light sweeps across it, and the letter has the colour of right ones
  void WrongAnimation();   // its border flashes
  Motion BoardComplete();  // the arrows fade away; for the caller to wait for

private:
  void Paint();

  Ref<DsImageSolid> ground_;
  Ref<DsText> letter_;
  std::vector<Ref<DsImage>> arrows_;
  Ref<Node> mark_, light_, alarm_;  // the last two are made when they are first needed
  std::string shownLetter_;
  bool validated_ = false;
  TileState state_{};
  Motion pop_, sweep_, flash_;
};

}
