/*
 * Keeps the ads of one type loaded, picks one to show, and records the results. Setup reads the
 * player's stored records and creates the cascata, which reports back through the listener
 * methods. Results of the default ad update the player's tier and drive the retries, while results
 * of other ads go back to the cascata. When an ad closes, its revenue is stored and the next load
 * begins. Setup must come before the listener methods and UpdateLastBootSegment, which use the
 * cascata, records and analytics without null checks.
 */
#include "pelto/ads/AdvertisementManager.h"

#include "pelto/ads/AdAnalyticsService.h"
#include "pelto/ads/PlayerAdInfo.h"
#include "pelto/database/Single.h"
#include "platform/frame/Wait.h"

namespace Pelto {

namespace {

constexpr double FirstRetrySeconds = 1, LongestRetrySeconds = 64;

// Returns the stored record with the same id, or else the fresh one. The fresh one isn't written
// to the database here, which is left to a later Save.
template <class Record>
std::shared_ptr<Record> StoredOr(Database& database, Record fresh) {
  auto session = database.CreateSession();
  auto stored = session.GetRepository<Record>().FirstOrDefault([&](const Record& any) { return any.Id == fresh.Id; });
  return stored ? stored : std::make_shared<Record>(std::move(fresh));
}

}

void AdvertisementManager::Setup(const AdTypeConfig& config, std::shared_ptr<AdAnalyticsService> analytics) {
  // The old cascata is disabled before it is replaced, so calling Setup again starts over with the
  // new configuration.
  TakeDown();
  config_ = config;
  analytics_ = std::move(analytics);
  ReadRecords();
  // The records and analytics must be set by now because they are passed in. Load is a separate
  // step, so that cascata_ is already assigned when the listener methods need it.
  cascata_ = Cascata::Create({type_, config, playerAdInfo_, analytics_, *this});
  cascata_->Load();
}

void AdvertisementManager::ReadRecords() {
  playerAdInfo_ = StoredOr(database_, PlayerAdInfo{.Id = PlayerAdInfo::GetGuid(type_)});
  playerWaterfall_ = StoredOr(database_, PlayerWaterfall::For(type_));
}

void AdvertisementManager::TakeDown() {
  if (cascata_) cascata_->Disable();
}

std::optional<WaterfallMaxSegment> AdvertisementManager::UpdateLastBootSegment() {
  WaterfallMaxSegment lastBoot{.Key = int(type_), .Value = playerWaterfall_->LastBootTier};
  WaterfallMaxSegment current{.Key = int(type_), .Value = playerWaterfall_->GetCurrentTier(config_)};
  // The new tier is stored even if tracking is off. In that case only the event and the returned
  // segment are left out.
  if (lastBoot.Value != current.Value) {
    if (config_.WaterfallEnabled) analytics_->TrackTierUpdated(type_, lastBoot, current);
    playerWaterfall_->LastBootTier = current.Value;
    Save(database_, playerWaterfall_);
  }
  return config_.WaterfallEnabled ? std::optional(current) : std::nullopt;
}

void AdvertisementManager::SaveTier() {
  if (config_.WaterfallEnabled) Save(database_, playerWaterfall_);
}

Advertisement* AdvertisementManager::PickAdToShow() {
  if (!cascata_) return nullptr;
  analytics_->TrackAdvertisementShowCount(type_);

  auto* ad = cascata_->GetAdWithHighestCpm();
  // An ad that exists but isn't ready is reported with its details. If there is no ad at all, only
  // the type can be reported.
  if (ad && ad->IsReady()) return ad;
  if (ad)
    analytics_->TrackAdvertisementShowNotReady(*ad);
  else
    analytics_->TrackAdvertisementShowFailedNull(type_);
  return nullptr;
}

void AdvertisementManager::OnAdLoaded(Advertisement& ad) {
  // Other ads don't affect the tier, the retry pause or RequestCompleted.
  if (&ad != cascata_->GetDefaultAdvertisement()) return cascata_->OnFloorAnswered(ad, true);

  failuresInARow_ = 0;
  playerWaterfall_->Update(ad.AdInfo.Revenue, config_);
  SaveTier();
  RequestCompleted.Emit(true);
  if (type_ != AdType::Banner) return analytics_->TrackAdvertisementRequestAdUnitSuccess(ad);

  // Each new picture of a banner counts as a request. If the banner is on screen, it also counts as a show.
  analytics_->TrackAdvertisementRequestAdUnit(ad);
  if (ad.Playing) analytics_->TrackAdvertisementShow(ad);
}

void AdvertisementManager::OnAdFailedToLoad(Advertisement& ad) {
  if (&ad != cascata_->GetDefaultAdvertisement()) return cascata_->OnFloorAnswered(ad, false);

  playerWaterfall_->UpdateOnNoFill(config_);
  SaveTier();
  RetryDefault().Detach();
  RequestCompleted.Emit(false);
}

// The pause doubles with each failure, so that a device without a network isn't kept busy.
Task<> AdvertisementManager::RetryDefault() {
  // The pauses are 1, 2, 4, 8, 16 and 32 seconds, and 64 from the seventh failure on. The exponent
  // is the count before this failure, and a successful default load sets it back to 0.
  double pause = std::min(FirstRetrySeconds * std::exp2(failuresInARow_), LongestRetrySeconds);
  ++failuresInARow_;
  co_await RealSeconds(pause);
  cascata_->LoadDefault();
}

void AdvertisementManager::OnAdOpened(Advertisement& ad) { analytics_->TrackAdvertisementShowSdk(ad); }
void AdvertisementManager::OnAdClicked(Advertisement& ad) { analytics_->TrackAdvertisementClicked(ad); }
void AdvertisementManager::OnAdRevenuePaid(Advertisement& ad) { analytics_->TrackAdvertisementRevenuePaid(ad); }

void AdvertisementManager::OnAdClosed(Advertisement& ad, AdResult result) {
  if (result.Watched) analytics_->TrackCascataRewarded(ad);
  if (result.FailedToShow)
    analytics_->TrackAdvertisementShowSdkFailed(ad);
  else if (type_ != AdType::Banner)
    analytics_->TrackAdvertisementClosed(ad);

  // The record is updated before the next load, because the cascata was created with this same
  // record.
  playerAdInfo_->UpdateCpm(ad.AdInfo.Revenue);
  Save(database_, playerAdInfo_);
  cascata_->Load();
}

bool FullScreenManager::Show(const std::string& placement, FullScreenAd::Callback callback,
                             std::optional<double> substitutionGain) {
  // The cast is valid because Advertisement::Create makes a FullScreenAd for every type except
  // Banner.
  auto* ad = static_cast<FullScreenAd*>(PickAdToShow());
  if (!ad) return false;

  // The event is sent before Show, so the reported state of the units is the one from before this
  // ad was used.
  analytics_->TrackAdvertisementShow(*ad, cascata_->GetRetrato(), substitutionGain);
  ad->Show(placement, [this, ad, callback = std::move(callback)](AdResult result) {
    // The copy is made when the ad closes, so it includes revenue that was reported during the
    // show. It comes before the callback, which can therefore already read it. A failed show
    // leaves the previous info in place.
    if (!result.FailedToShow) LatestAdShownInfo = ad->AdInfo;
    callback(result);
  });
  return true;
}

bool BannerManager::Show(const std::string& placement, std::function<void()> onRefresh) {
  auto* banner = static_cast<Banner*>(PickAdToShow());
  if (!banner) return false;

  analytics_->TrackAdvertisementShow(*banner);
  banner->Show(placement, std::move(onRefresh));
  // A banner has no callback for its end, so its info is copied as soon as it is shown. Later
  // changes to the banner don't reach this copy.
  LatestAdShownInfo = banner->AdInfo;
  return true;
}

void BannerManager::WithBanner(void (Banner::*operation)()) {
  // Before Setup there is no cascata, and the operation is silently skipped.
  if (auto* ad = cascata_ ? cascata_->GetDefaultAdvertisement() : nullptr) (static_cast<Banner*>(ad)->*operation)();
}

}
