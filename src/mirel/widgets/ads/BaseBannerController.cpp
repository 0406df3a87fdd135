/*
 * Lowers the top of a screen's content to make room for a banner, and raises it again when there
 * is none. Init must come first, since it stores the offset to return to. The tab version makes
 * room only if the chosen service reports that its banner shows.
 */
#include "mirel/widgets/ads/BaseBannerController.h"

#include "mirel/services/ads/AdService.h"
#include "platform/device/AdMediation.h"
#include "platform/object/Node.h"

namespace Mirel::Ads {

void BaseBannerController::Init() { defaultTop_ = ScreenContent->Place.OffsetMax().Y; }

// A negative offset moves the top edge down. A banner 100 high would give -120, which leaves a gap
// of 20.
void BaseBannerController::SetBannerScreenSize() { SetContentTop(-1.2f * AdMediation::BannerHeight); }

void BaseBannerController::HideBanner() {
  if (bannerService_) bannerService_->Hide();
  SetContentTop(defaultTop_);
}

void BaseBannerController::SetContentTop(float offset) {
  auto& place = ScreenContent->Place;
  place.SetOffsetMax({place.OffsetMax().X, offset});
}

void TabSceneBannerController::Init(AdService& adService) {
  adService_ = adService;
  BaseBannerController::Init();
}

void TabSceneBannerController::ShowNewBanner(MirelBannerType type) {
  bannerService_ = adService_->GetBannerService(type);
  Show();
}

void TabSceneBannerController::Show() {
  if (bannerService_ && bannerService_->Show())
    SetBannerScreenSize();
  else
    HideBanner();
}

void TabSceneBannerController::SoftHideBanner() {
  if (bannerService_) bannerService_->Hide();
}

}
