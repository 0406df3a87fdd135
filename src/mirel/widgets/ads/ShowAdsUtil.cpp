/*
 * Shows a rewarded ad at once or waits a while for one. TryShowRewarded decides which, and the
 * waiting task calls it again until an ad is ready. The outcomes travel along, and whichever one
 * applies is called at the end.
 */
#include "mirel/widgets/ads/ShowAdsUtil.h"

#include "mirel/widgets/ads/ContainerForAdScene.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/scene/IGenericSceneManager.h"
#include "platform/frame/Wait.h"

namespace Mirel::Ads {

namespace {

Task<> WaitForAdFill(RewardedService service, Ref<IGenericSceneManager> screen, RewardedOutcomes outcomes) {
  constexpr int Attempts = 10;
  constexpr double SecondsBetween = 0.5;

  auto loading = co_await Loading::Cover(screen->GetApplication());
  for (int attempt = 0; attempt < Attempts; ++attempt) {
    // Passes false so that a failed try doesn't start a second wait. Ten tries with half a second
    // after each make about five seconds.
    if (TryShowRewarded(service, *screen, false, outcomes)) co_return;
    co_await RealSeconds(SecondsBetween);
  }
  loading->Hide();
  if (outcomes.OnNoAd) outcomes.OnNoAd();
}

}

void ShowRewarded(RewardedService service, IGenericSceneManager& screen, RewardedOutcomes outcomes) {
  auto start = [service](ContainerForAdSceneData::Ended ended) { return service->Show(std::move(ended)); };
  auto tell = [outcomes](bool earned) {
    // An outcome that the caller left empty is skipped.
    if (auto& outcome = earned ? outcomes.OnEarned : outcomes.OnSkip) outcome();
  };
  screen.LegacyPushOverlay(ContainerForAdSceneData::Rewarded(start, tell));
}

bool TryShowRewarded(RewardedService service, IGenericSceneManager& screen, bool waitForAd, RewardedOutcomes outcomes) {
  if (!service || !service->Enabled()) return false;
  if (service->CanShowOffer()) {
    ShowRewarded(service, screen, std::move(outcomes));
    return true;
  }
  if (waitForAd) screen.StartRoutine(WaitForAdFill(service, screen, std::move(outcomes)));
  // True means only that the request was taken on: after a wait, OnNoAd may still follow.
  return waitForAd;
}

}
