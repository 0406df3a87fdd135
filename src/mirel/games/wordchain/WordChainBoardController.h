#pragma once
#include "mirel/games/wordchain/WordChainTileController.h"
#include "mirel/play/board/Board.h"
#include "platform/input/PointerAction.h"
#include "platform/motion/Sequence.h"

namespace Mirel::WordChain {

class ChainView;

class WordChainBoardController : public Component {
public:
  static WordChainBoardController& In(Builder area);

  void CreateBoard(std::span<const WordChainWord>);
  void UpdateWord(const WordChainWord&);  // without an animation
  void UpdateTileSelection(const WordChainTile* current);
  WordChainTileController& TileAt(int x, int y) const { return *rows_.at(y).at(x); }

  void PlayIntro();

  // Animations that take a word also update its row. A press anywhere ends the animation.
  Motion PlayCorrectWord(const WordChainWord&);
  Motion PlayRevealingWord(const WordChainWord&);  // only for tiles with new letters
  Motion PlayWrongWord(int wordIndex);
  Motion PlayWin();

  Signal<int /*x*/, int /*y*/> OnClickTile;

private:
  Sequence BeginAnimation();

  Ref<Play::Board> board_;
  Ref<ChainView> chain_;
  std::vector<std::vector<Ref<WordChainTileController>>> rows_;
  Motion intro_, animation_;
  PointerAction skip_;
};

}
