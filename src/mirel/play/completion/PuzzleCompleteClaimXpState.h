#pragma once
#include "mirel/play/completion/ExpOverlayController.h"
#include "mirel/services/ads/Placements.h"

namespace Mirel::Levels {
class PlayerLevelService;
}

namespace Mirel::Play {

class PuzzleCompleteScene;

// Hands over the XP of a puzzle that has just ended, and then starts the follow-up dialogs. An ad can double it, unless
// the puzzle has raised the level by itself. The server has counted the plain XP already: leaving early loses nothing.
class PuzzleCompleteClaimXpState : public Component {
public:
  explicit PuzzleCompleteClaimXpState(PuzzleCompleteScene& scene) : scene_(scene) {}

  Task<> Execute();

private:
  Levels::PlayerLevelService& PlayerLevels() const;
  void NoteLevelUp();
  void ShowCoins(int heldBack);

  ExpOverlayContext GetExpOverlayContext();
  void LetCoinsFly();
  void DoPostExpOverlayRoutine();

  void OnDoubleExpClicked();
  Task<> DoubleExp();

  PuzzleCompleteScene& scene_;
  Ads::RewardedService doubleExpRewardedService_;
  int expGained_ = 0;
};

}
