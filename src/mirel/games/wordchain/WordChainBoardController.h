#pragma once
#include "mirel/games/wordchain/WordChainTileController.h"
#include "mirel/play/board/Board.h"
#include "platform/input/PointerAction.h"
#include "platform/motion/Sequence.h"

namespace Mirel::WordChain {

class ChainView;

// The rows and their chain, in play and as a picture. It never changes a puzzle.
class WordChainBoardController : public Component {
public:
  static WordChainBoardController& In(Builder area);

  void CreateBoard(std::span<const WordChainWord>);
  void UpdateWord(const WordChainWord&);  // at once, without motion
  void UpdateTileSelection(const WordChainTile* current);
  WordChainTileController& TileAt(int x, int y) const { return *rows_.at(y).at(x); }

  void PlayIntro();

  // Only one of these animations runs at a time, and a tap anywhere skips to its end. After those that take a word, the
  // word's row is up to date.
  Motion PlayCorrectWord(const WordChainWord&);    // all tiles bounce in turn
  Motion PlayRevealingWord(const WordChainWord&);  // those with a new letter do
  Motion PlayWrongWord(int wordIndex);             // the open tiles shake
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
