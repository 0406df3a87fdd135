/*
 * Declares the puzzle page: the references to its controls and the answers that the shared scene
 * code asks for, such as the hint's use and the end animations.
 */
#pragma once
#include "mirel/games/tangle/TangleBoardController.h"
#include "mirel/play/controls/PowerUpButtonController.h"
#include "mirel/play/scene/BasePuzzleScene.h"

namespace Mirel::Tangle {

class TanglePuzzleScene : public Play::PuzzleSceneOf<TanglePuzzle> {
public:
  // Read from the coin settings at each call, so no copy has to be kept up to date.
  int HintCost() const { return CoinsSink(Coins::CoinsSinkType::TangleHint).CoinsValue; }
  void UpdatePowerUpButtons() override;  // showing revealed steps again costs nothing

  Task<> PlayVictoryAnimation() override;
  Task<> PlayLoseAnimation() override { return Parts.Board->PlayEndGameVfx(); }
  int PowerUpsUsed() const override { return Puzzle().PowerUpsUsed; }

  // Filled by the template; SetUp uses these references without checking them.
  struct {
    Ref<TextController> LabelPuzzleHeader;
    Ref<TangleBoardController> Board;
    Ref<ButtonController> ClearAllButton;
    Ref<Play::PowerUpButtonController> PowerUpButton;
  } Parts;

protected:
  void SetUp() override;
  void BeginPlay() override;
};

extern const Template<TanglePuzzleScene> TanglePuzzleSceneTemplate;

}
