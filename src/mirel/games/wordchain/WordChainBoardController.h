#pragma once
#include "mirel/games/wordchain/WordChainTileController.h"
#include "mirel/play/board/Board.h"
#include "platform/input/PointerAction.h"
#include "platform/motion/Sequence.h"

namespace Mirel::WordChain {

class ChainView;

// Shows the rows and their chain, in play and in pictures. It never changes a puzzle.
class WordChainBoardController : public Component {
public:
  static WordChainBoardController& In(Builder area);

  void CreateBoard(std::span<const WordChainWord>);
  void UpdateWord(const WordChainWord&);  // updates the row without an animation
  void UpdateTileSelection(const WordChainTile* current);
  WordChainTileController& TileAt(int x, int y) const { return *rows_.at(y).at(x); }

  void PlayIntro();

  // Only one of these animations runs at a time. A press anywhere ends it at once. Those that take a word also update
  // its row.
  Motion PlayCorrectWord(const WordChainWord&);    // the tiles bounce one after the other
  Motion PlayRevealingWord(const WordChainWord&);  // only the tiles with new letters bounce
  Motion PlayWrongWord(int wordIndex);             // the tiles that aren't revealed shake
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
