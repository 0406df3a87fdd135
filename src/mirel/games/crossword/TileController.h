#pragma once
#include "mirel/games/crossword/Tile.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::Crossword {

enum class TileState { Default, Selected, CifraSelected };

class TileController : public Component {
public:
  static TileController& In(Builder piece, const Tile&);

  // Animates a new letter, and a tile that was just validated.
  void Refresh(const Tile&, TileState);
  void RevealTile();
  void WrongAnimation();
  Motion BoardComplete();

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
