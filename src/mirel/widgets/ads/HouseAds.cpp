/*
 * Shows tips for the games whenever AdMediation asks for an ad. Created connects the two requests:
 * a full-screen ad becomes an AdPanel on top of everything, and a banner becomes a strip on its
 * own canvas. Both draw from one counter, so a banner also moves on the tip of the next
 * full-screen ad.
 */
#include "mirel/widgets/ads/HouseAds.h"

#include "mirel/services/values/GameFacts.h"
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/dialogs/ShowOnTop.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "platform/device/AdMediation.h"
#include "platform/motion/Animate.h"
#include "platform/scene/Canvas.h"
#include "platform/time/WallClock.h"

namespace Mirel::Ads {

static constexpr int BannerOrder = 1500;  // below the loading overlay

Task<bool> AdPanel::Play() {
  CloseButton->SetClick([this] { watched_.Complete(false); });
  // The animation is also the clock: reaching its end is what counts as watched.
  Animate(*this)
      .Between<float>(0, DurationSeconds, DurationSeconds, [this](float seconds) { ShowElapsed(seconds); })
      .With(Ease::Linear)
      .InRealTime()
      .OnComplete([this] { watched_.Complete(true); });
  return watched_.Wait();
}

void AdPanel::ShowElapsed(float seconds) {
  Progress->SetValue(seconds / DurationSeconds);
  // Counts down from 5: after 3.2 seconds it shows 5 - 3 = 2. The lower limit keeps a 0 from
  // appearing at the very end.
  SecondsLeft->SetText(std::to_string(std::max(1, DurationSeconds - int(seconds))));
}

void HouseAds::Created() {
  tipsShown_ = WallClock::Today().Day();  // the first tip is another one each day
  auto& network = AdMediation::Current();
  network.Present = [self = Ref(*this)](AdFormat) { return self->ShowFullScreen(); };
  network.BannerChanged.Subscribe(*this, [this](bool shown) { ShowBanner(shown); });
}

Task<bool> HouseAds::ShowFullScreen() {
  return Dialogs::ShowOnTop(Owner(), managers_.GetManager<BackManager>(), AdPanelTemplate(NextTip()), &AdPanel::Play);
}

void HouseAds::ShowBanner(bool shown) {
  // Removed even if a new banner follows, so that two strips never overlap.
  if (banner_) banner_->Destroy();
  if (!shown) return;
  banner_ = Owner().AddChild("AdBanner");
  banner_->Add<Canvas>(BannerOrder);
  Builder canvas(*banner_);
  AddBannerStrip(canvas, NextTip());
}

Tip HouseAds::NextTip() {
  std::vector<Tip> tips;
  for (auto& game : AllGameFacts())
    if (game.Tip) tips.push_back({game.Type, *game.Tip});
  // Goes round the list: with 4 tips, a count of 14 gives index 2, the next one index 3, then 0.
  // At least one game must have a tip, as the division needs a size above 0.
  return tips[tipsShown_++ % tips.size()];
}

}
