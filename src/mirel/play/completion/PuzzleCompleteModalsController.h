#pragma once
#include "mirel/widgets/missions/BadgeModalCallerController.h"

namespace Mirel::Play {

class PuzzleCompleteScene;

// The dialogs that follow a result, one after the other.
class PuzzleCompleteModalsController {
public:
  explicit PuzzleCompleteModalsController(PuzzleCompleteScene& scene) : scene_(scene) {}

  void CheckModalsToShow();         // opens the first one that is due
  void Stop() { stopped_ = true; }  // the player is leaving

  bool CanShowLevelUpModal = false;
  bool CanShowReviewModal = false;
  Missions::BadgeModalCallerController BadgeModalCaller;

private:
  // A link returns true if it has opened a dialog. The next link is tried if that dialog has `GoOn()` as its callback.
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
