#pragma once
#include "mirel/games/crossword/Tile.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Crossword {

enum class TileState { Default, Selected, CifraSelected };

// Shows a tile's number and letter. The background shows where the cursor is.
class TileController : public Component {
public:
  static TileController& In(Builder piece, const Tile&);

  // Updates only what has changed. A new letter is animated, and so is a tile that was just validated.
  void Refresh(const Tile&, TileState);
  void RevealTile();       // a light moves over the tile, and the letter gets the colour of a correct one
  void WrongAnimation();   // the border flashes
  Motion BoardComplete();  // fades the arrows out

private:
  void Paint();

  Ref<DsImageSolid> ground_;
  Ref<DsText> letter_;
  std::vector<Ref<DsImage>> arrows_;
  Ref<Node> mark_, light_, alarm_;  // `light_` and `alarm_` are created when first needed
  std::string shownLetter_;
  bool validated_ = false;
  TileState state_{};
  Motion pop_, sweep_, flash_;
};

}
