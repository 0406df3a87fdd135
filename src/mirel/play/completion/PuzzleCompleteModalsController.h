#pragma once
#include "mirel/widgets/missions/BadgeModalCallerController.h"

namespace Mirel::Play {

class PuzzleCompleteScene;

class PuzzleCompleteModalsController {
public:
  explicit PuzzleCompleteModalsController(PuzzleCompleteScene& scene) : scene_(scene) {}

  void CheckModalsToShow();
  void Stop() { stopped_ = true; }  // the player is leaving

  bool CanShowLevelUpModal = false;
  bool CanShowReviewModal = false;
  Missions::BadgeModalCallerController BadgeModalCaller;

private:
  // A link returns true if it has opened a dialog, whose callback `GoOn()` tries the next link.
  using Link = bool (PuzzleCompleteModalsController::*)();
  std::function<void()> GoOn();

  bool TryShowLevelUpModal();
  bool ReleaseScreen();
  bool PlayMissionTooltips();
  bool TryShowMissionBadgeModal();
  bool TryToShowFacebookGroup();
  bool TryToShowReviewModal();

  PuzzleCompleteScene& scene_;
  bool stopped_ = false;
  bool released_ = false;
};

}
