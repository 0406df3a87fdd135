/*
 * Shows the banner of a puzzle screen, unless it is a daily puzzle that comes too early for its
 * game. Init keeps pointers to the screen and the puzzle, so both must outlive the later
 * RegisterDailyPuzzlePlayed.
 */
#include "mirel/play/controls/BannerController.h"

#include "mirel/services/ads/AdService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"

namespace Mirel::Play {

void BannerController::Init(IGenericSceneManager& screen, const BasePuzzle& puzzle) {
  BaseBannerController::Init();
  screen_ = &screen;
  puzzle_ = &puzzle;
  auto& ads = screen.GetService<Ads::AdService>();
  bannerService_ = ads.GetBannerService(Ads::MirelBannerType::Puzzle);

  int withThisOne = screen.GetService<Tutorial::GameFlagsService>().GetCompletedDailyPuzzles(puzzle.Type()) + 1;
  // With a minimum of 3, one completed puzzle gives 2 and no banner; two give 3 and allow it.
  if (puzzle.IsDailyRegularOrHard() && withThisOne < ads.MinDailyPuzzlePlayed()) return;
  if (bannerService_->Enabled() && bannerService_->Show()) SetBannerScreenSize();
}

void BannerController::RegisterDailyPuzzlePlayed() {
  screen_->GetService<Tutorial::GameFlagsService>().AddPuzzleToBannerDomain(*puzzle_);
}

}
