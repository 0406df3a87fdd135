/*
 * Holds the ads of one ad type, requests them and picks the one to show. The base class requests
 * one default unit, while CascataV2 also walks down a ladder of bid floors, one step at a time. A
 * step ends when its timer runs out or when OnFloorAnswered reports its ad: a loaded ad ends the
 * ladder, a failure or timeout leads to the next lower floor. Requested floor ads stay in the map,
 * so a late one still counts when the best ad is picked.
 */
#include "pelto/ads/Cascata.h"

#include "pelto/ads/AdAnalyticsService.h"
#include "pelto/ads/PlayerAdInfo.h"
#include "platform/frame/Wait.h"
#include "platform/log/Log.h"
#include "platform/text/Text.h"

namespace Pelto {

namespace {

std::string GetRetratoAdUnit(const Advertisement& ad) {
  auto& info = ad.AdInfo;
  double milliseconds = ad.LoadDuration.value_or(TimeSpan::Zero).TotalMilliseconds();
  auto text = fmt::format(R"({{ad_unit_name: "{}",floor: "{:.15g}",state: "{}",)", ad.AdUnit.Value, ad.AdUnit.Floor,
                          ad.GetState());
  if (ad.IsReady())
    text += fmt::format(R"(running_time_ms: "{:.15g}",ad_revenue: "{:.15g}",ad_revenue_precision: "{}",ad_ntw: "{}")",
                        milliseconds, info.Revenue, info.RevenuePrecision, info.NetworkName);
  if (ad.Failed)
    text += fmt::format(R"(running_time_ms: "{:.15g}",ad_error_code: "{}",ad_error_message: "{}")", milliseconds,
                        NameOf(info.ErrorInfo.Code), info.ErrorInfo.Message);
  return text + "}";
}

}

std::shared_ptr<Cascata> Cascata::Create(Context context) {
  if (context.Config.CascataType == CascataType::V2) return std::make_shared<CascataV2>(std::move(context));
  return std::make_shared<Cascata>(std::move(context));
}

void Cascata::LoadDefault() {
  if (!Enabled()) return;
  if (!default_) default_ = CreateAdvertisement(context_.Config.DefaultAdUnitConfig);
  RequestDefault();
}

void Cascata::RequestDefault() {
  context_.Analytics->TrackAdvertisementRequestAdUnit(*default_);
  default_->Load();
}

void Cascata::Disable() {
  // This is the object's own copy of the configuration. LoadDefault and LoadFloor check the flag
  // and request nothing from now on.
  context_.Config.Enabled = false;
  if (default_) std::exchange(default_, nullptr)->Dispose();
  for (auto& [position, ad] : std::exchange(floorAds_, {})) ad->Dispose();
}

bool Cascata::IsReady() const {
  if (default_ && default_->IsReady()) return true;
  return std::ranges::any_of(floorAds_, [](auto& floor) { return floor.second->IsReady(); });
}

// Until the player has watched an ad, the default ad is returned, ready or not. Later the ready ad
// with the highest revenue wins. If none is ready, the result is the default ad again, which is
// null if it was never requested.
Advertisement* Cascata::GetAdWithHighestCpm() const {
  if (!context_.Player->FirstAdWatched()) return default_.get();

  Advertisement* best = nullptr;
  auto consider = [&](Advertisement* ad) {
    if (ad && ad->IsReady() && (!best || ad->AdInfo.Revenue > best->AdInfo.Revenue)) best = ad;
  };
  // Only a strictly higher revenue replaces the best ad, so the order decides ties: higher floors
  // come first and the default ad last. If a floor ad and the default ad both earn 0.004, the
  // floor ad is returned.
  for (auto floor = floorAds_.rbegin(); floor != floorAds_.rend(); ++floor) consider(floor->second.get());
  consider(default_.get());
  return best ? best : default_.get();
}

std::string Cascata::GetRetrato() const {
  std::string text = "{" + (default_ ? GetRetratoAdUnit(*default_) : "");
  for (auto floor = floorAds_.rbegin(); floor != floorAds_.rend(); ++floor)
    text += "," + GetRetratoAdUnit(*floor->second);
  return text + "}";
}

std::shared_ptr<Advertisement> Cascata::CreateAdvertisement(const AdUnitConfig& unit) const {
  return Advertisement::Create({context_.Type, unit.Id, unit.Timeout, context_.Config.Server, unit.Floor},
                               context_.Listener);
}

// If the floors or the fallback unit are missing, floors_ stays empty, and Load requests just the
// default unit. The configuration is read from context_ because the parameter has been moved from.
CascataV2::CascataV2(Context context) : Cascata(std::move(context)) {
  auto& config = context_.Config;
  if (config.BidFloors.empty()) {
    Log::Error("No BidFloors were set! Cannot setup Bid Floors.");
  } else if (IsBlank(config.FallbackAdUnitConfig.Id)) {
    Log::Error("Fallback AdUnit was not set! Cannot setup Bid Floors.");
  } else {
    floors_ = config.BidFloors;
    // The search in Load needs ascending floors.
    std::ranges::stable_sort(floors_, {}, &AdUnitConfig::Floor);
  }
}

void CascataV2::Load() {
  LoadDefault();
  if (!Enabled() || floors_.empty()) return;

  double cpm = context_.Player->GetCpm();
  // A negative CPM means that no earnings are known, so there is no place to start on the ladder.
  if (cpm < 0) return;
  // The ladder starts at the first floor above the CPM, or at the highest floor if none is above.
  // With floors 1, 5 and 10, a CPM of 5 gives index 2 and starts at 10; a CPM of 12 gives index 3,
  // which is cut to 2; a CPM of 0.5 starts at 1.
  auto above = std::ranges::upper_bound(floors_, cpm, {}, &AdUnitConfig::Floor);
  LoadFloor(std::min(int(above - floors_.begin()), int(floors_.size()) - 1));
}

void CascataV2::LoadDefault() {
  if (!Enabled() || (default_ && default_->IsActive())) return;

  auto& unit = GetDefaultAdUnitToUse();
  // With a ladder, the unit changes from the default to the fallback one after the player's first
  // ad. The ad of the former unit is replaced then; for the same unit the object is kept and loads
  // again.
  if (default_ && default_->AdUnit.Value != unit.Id) std::exchange(default_, nullptr)->Dispose();
  if (!default_) default_ = CreateAdvertisement(unit);
  RequestDefault();
}

const AdUnitConfig& CascataV2::GetDefaultAdUnitToUse() const {
  bool onLadder = !floors_.empty() && context_.Player->FirstAdWatched();
  return onLadder ? context_.Config.FallbackAdUnitConfig : context_.Config.DefaultAdUnitConfig;
}

void CascataV2::LoadFloor(int position) {
  CancelStep();
  // Position -1 lies below the lowest floor and ends the ladder.
  if (position < 0 || !Enabled()) return;

  auto& ad = floorAds_[position];
  if (!ad) ad = CreateAdvertisement(floors_[position]);
  // The step is set before Load, so that an answer arriving during that call already finds it.
  step_ = Step{position, StepDownAfter(ad->AdUnit.Timeout, position)};
  ad->Load();
}

// The ad of a step that ran out of time may still arrive, and can be shown then.
Task<> CascataV2::StepDownAfter(TimeSpan timeout, int position) {
  co_await RealSeconds(timeout.TotalSeconds());
  // With the step cleared, CancelStep in LoadFloor finds nothing and doesn't stop the task that is
  // running this code.
  step_.reset();
  LoadFloor(position - 1);
}

void CascataV2::OnFloorAnswered(const Advertisement& ad, bool loaded) {
  // Only the ad of the current step moves the ladder. If floor 2 timed out and its ad loads while
  // floor 1 is being tried, the step of floor 1 goes on.
  if (!step_ || floorAds_.at(step_->Position).get() != &ad) return;
  if (loaded)
    CancelStep();
  else
    LoadFloor(step_->Position - 1);
}

void CascataV2::CancelStep() {
  if (step_) std::exchange(step_, std::nullopt)->Timer.Stop();
}

}
