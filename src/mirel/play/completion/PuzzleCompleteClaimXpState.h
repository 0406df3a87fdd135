#pragma once
#include "mirel/play/completion/ExpOverlayController.h"
#include "mirel/services/ads/Placements.h"

namespace Mirel::Levels {
class PlayerLevelService;
}

namespace Mirel::Play {

class PuzzleCompleteScene;

// Shows the XP of a puzzle that has just ended, and then opens the dialogs that follow. An ad can double the XP. The
// server has already counted the plain XP, so leaving early loses nothing.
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
