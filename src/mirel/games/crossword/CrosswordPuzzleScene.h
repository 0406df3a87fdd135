#pragma once
#include "mirel/games/crossword/BoardController.h"
#include "mirel/games/crossword/CrosswordPuzzle.h"
#include "mirel/games/crossword/HintController.h"
#include "mirel/games/crossword/PowerUpController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Crossword {

// On a real keyboard Space works like a press on the clue, and Enter selects the next clue.
class CrosswordPuzzleScene : public Play::PuzzleSceneOf<CrosswordPuzzle> {
public:
  void RefreshBoard();  // also updates the clue
  void NoticePause();   // after a while without a key, no more letters of the entry before are expected

  Coins::CoinsSinkType RevealLetterSink() const;
  Coins::CoinsSinkType LetterBombSink() const;
  int LetterBombSize() const;

  Task<> PlayVictoryAnimation() override;
  int PowerUpsUsed() const override { return Puzzle().AnalyticsStatistics.PowerUpsUses(); }

  struct {
    Ref<PowerUpController> PowerUps;
    Ref<BoardController> Board;
    Ref<DsImageSolid> Tray;
    Ref<HintController> Hint;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;
  Task<> DidPause() override;
  Task<> DidResume() override;

private:
  static constexpr double TypingPause = 1.5;  // in seconds

  void SetUpPowerUps();
  void BindKeyboard();
  void BindHint();
  void OnKey(const KeyPress&);
  void OnEnter();

  double lastKey_ = 0;  // as game time
};

extern const Template<CrosswordPuzzleScene> CrosswordPuzzleSceneTemplate;

}
