#include "platform/device/AdMediation.h"

#include "platform/device/StandIn.h"
#include "platform/frame/Engine.h"
#include "platform/frame/Wait.h"

namespace Platform {

namespace {

using enum AdEvent::Kind;

StandIn AdStart("ad-start"), AdLoad("ad-load"), AdShow("ad-show");

constexpr double UsualRevenue = 0.001;
constexpr int NoFill = 204, NetworkError = -1000, NotReady = -24, NotDisplayed = -4205;

// Copies only what identifies the ad, so the revenue and the other details of a failure stay
// unknown, such as -1 instead of 0.001.
AdEvent WithError(AdEvent event, int code, std::string message) {
  return {.What = event.What,
          .Format = event.Format,
          .Unit = event.Unit,
          .ErrorCode = code,
          .ErrorMessage = std::move(message)};
}

}

AdMediation& AdMediation::Current() { return Engine::Current().Only<AdMediation>(); }

Task<> AdMediation::Initialize() {
  co_await AdStart.Answer();
  initialized_ = true;
}

Task<> AdMediation::Load(AdFormat format, std::string unit) {
  auto outcome = co_await AdLoad.Answer();
  if (outcome == Outcome::Ok) {
    // A set holds each pair once, so loading a unit twice still allows only one Show.
    loaded_.emplace(format, unit);
    co_return Events.Emit(Describe(Loaded, format, unit));
  }
  auto failure = Describe(LoadFailed, format, unit);
  Events.Emit(outcome == Outcome::Refuse ? WithError(failure, NoFill, "No fill")
                                         : WithError(failure, NetworkError, "Network error"));
}

bool AdMediation::IsReady(AdFormat format, const std::string& unit) const {
  // Looks at the planned answer without touching loaded_, so withheld ads are ready again once the
  // plan changes.
  bool withheld = AdLoad.Planned == Outcome::Fail || AdLoad.Planned == Outcome::Refuse;
  return !withheld && loaded_.contains({format, unit});
}

Task<> AdMediation::Show(AdFormat format, std::string unit, std::string placement, std::string customData) {
  LastCustomData = std::move(customData);
  // The ad is used up before the wait, so a second Show meanwhile reports "not ready" instead of
  // showing the same ad twice. It stays used up even if the display fails.
  bool wasLoaded = loaded_.erase({format, unit});
  auto event = [&](AdEvent::Kind what) { return Describe(what, format, unit, placement); };

  auto outcome = co_await AdShow.Answer();
  if (!wasLoaded) co_return Events.Emit(WithError(event(DisplayFailed), NotReady, "The ad is not ready"));
  if (outcome == Outcome::Fail) co_return Events.Emit(WithError(event(DisplayFailed), NotDisplayed, "Display failed"));

  Events.Emit(event(Displayed));
  Events.Emit(event(RevenuePaid));
  // With any other outcome Present isn't called, and the events are Displayed, RevenuePaid and
  // Hidden, without a reward.
  bool watched = outcome == Outcome::Ok;
  if (watched && Present) watched = co_await Present(format);

  if (watched && format == AdFormat::Rewarded) Events.Emit(event(RewardReceived));
  Events.Emit(event(Hidden));
}

void AdMediation::ShowBanner(std::string unit, std::string placement) {
  // While a banner is shown, a call for another unit is ignored too; HideBanner must come first.
  if (shownBanner_) return;
  BannerChanged.Emit(true);
  shownBanner_ = RefreshBanner(std::move(unit), std::move(placement));
}

Task<> AdMediation::RefreshBanner(std::string unit, std::string placement) {
  // The wait lets ShowBanner store the task before the first event, so a handler that calls
  // HideBanner finds a banner to stop.
  co_await NextFrame();
  while (true) {
    Events.Emit(Describe(RevenuePaid, AdFormat::Banner, unit, placement));
    // Each round is one paid impression. If the next load fails, it is tried again after another
    // 30 seconds without an event, and the old banner stays.
    co_await RealSeconds(BannerRefreshSeconds);
    while (co_await AdLoad.Answer() != Outcome::Ok) co_await RealSeconds(BannerRefreshSeconds);
    BannerChanged.Emit(true);
    Events.Emit(Describe(Loaded, AdFormat::Banner, unit, placement));
  }
}

void AdMediation::HideBanner() {
  if (!shownBanner_) return;
  // shownBanner_ is already empty when the signal goes out, so a handler may show a new banner.
  std::exchange(shownBanner_, std::nullopt)->Stop();
  BannerChanged.Emit(false);
}

void AdMediation::DestroyBanner(const std::string& unit) {
  HideBanner();
  loaded_.erase({AdFormat::Banner, unit});
}

AdEvent AdMediation::Describe(AdEvent::Kind what, AdFormat format, const std::string& unit,
                              const std::string& placement) const {
  // The names follow the order of AdFormat, which starts at 1; hence the empty first one.
  constexpr const char* formatNames[] = {"", "INTER", "REWARDED", "BANNER"};
  auto revenue = RevenueOfUnit.find(unit);
  return {.What = what,
          .Format = format,
          .Unit = unit,
          .NetworkName = "house",
          .CreativeIdentifier = "tip",
          .Placement = placement,
          .FormatName = formatNames[int(format)],
          .RevenuePrecision = "estimated",
          .Revenue = revenue == RevenueOfUnit.end() ? UsualRevenue : revenue->second};
}

}
