/*
 * Separates what a tile shows from the component that draws it. A TileLook is a plain value made
 * from a word and a tile, and the controller keeps the last one it was given.
 */
#pragma once
#include "mirel/games/wordchain/WordChainWord.h"
#include "pelto/ui/Builder.h"
#include "platform/motion/Motion.h"

namespace Pelto {
class DsImageSolid;
}

namespace Mirel::WordChain {

struct TileLook {
  // The values index the paint table in Paint, so a new kind needs a row at the same position
  // there. Open is 0 and therefore the default.
  enum Face { Open, Given, Solved, Appended, Padding, Wrong };

  static TileLook Of(const WordChainWord&, const WordChainTile&);
  bool IsAnswer() const { return Kind == Given || Kind == Solved || Kind == Appended; }
  // Compares the kind and the letter, so two open tiles with different typed letters are
  // different.
  bool operator==(const TileLook&) const = default;

  Face Kind{};
  std::string Letter;
};

class WordChainTileController : public Component {
public:
  static WordChainTileController& In(Builder tile, TileLook);

  const TileLook& Look() const { return look_; }
  void Show(TileLook);
  void SetWrongColor();  // only changes a tile with a typed letter
  void SetInCurrentWord(bool);
  void SetSelected(bool);
  Motion PlayLetterScaleUp();  // the letter is hidden until the animation starts

private:
  void Paint();

  TileLook look_;
  bool inCurrentWord_ = false;
  Ref<DsImageSolid> face_;
  Ref<DsText> letter_;
  Ref<Node> marker_, underline_;
  Motion select_;
};

}
