/*
 * Carries one ad slot through loading, showing and closing. Load and Show send requests to the
 * network, whose answers come back through OnEvent, which updates AdInfo first and then passes the
 * event on, so the listener sees current values. The flags Loading, Failed, Playing and Used hold
 * the state between these calls. A full-screen ad is used up by one show and needs another Load,
 * while a banner stays ready and takes in repeated load results. Show doesn't check readiness
 * itself, so the caller has to do that.
 */
#include "pelto/ads/Advertisement.h"

#include "platform/device/AdMediation.h"
#include "platform/frame/Wait.h"
#include "platform/time/WallClock.h"

namespace Pelto {

namespace {

using Kind = AdEvent::Kind;

// The cast relies on AdType and AdFormat using the same numbers.
AdFormat FormatOf(const AdUnit& unit) { return AdFormat(unit.Type); }

}

std::shared_ptr<Advertisement> Advertisement::Create(Pelto::AdUnit unit, IAdvertisementListener& listener) {
  std::shared_ptr<Advertisement> ad;
  if (unit.Type == AdType::Banner)
    ad = std::make_shared<Banner>(std::move(unit), listener);
  else
    ad = std::make_shared<FullScreenAd>(std::move(unit), listener);
  // The handler holds a plain pointer, so the subscription itself doesn't keep the ad alive.
  ad->network_.Events.Subscribe(*ad, [self = ad.get()](const AdEvent& event) { self->OnEvent(event); });
  return ad;
}

Advertisement::Advertisement(Pelto::AdUnit unit, IAdvertisementListener& listener)
    : AdUnit(std::move(unit)), listener_(listener), network_(AdMediation::Current()) {}

void Advertisement::Load() {
  if (IsActive()) return;
  // Refresh must see the flags of the previous round, so it runs before Loading is set.
  Refresh();
  Loading = true;
  startedLoading_ = WallClock::UtcNow();
  if (AdUnit.Timeout > TimeSpan::Zero) timeoutTimer_ = TimeOut();
  network_.Load(FormatOf(AdUnit), AdUnit.Value).Detach();
}

void Advertisement::Dispose() {
  CancelTimeoutTimer();
  gone_ = true;
  DidDispose();
}

std::string_view Advertisement::GetState() const {
  if (Loading) return "rodando";
  if (Failed) return "falha";
  return IsReady() ? "sucesso" : "parado";
}

std::string Advertisement::GetPostbackData() const {
  return fmt::format(R"({{"ad_request_id":"{}"}})", RequestId.ToString());
}

void Advertisement::OnEvent(const AdEvent& event) {
  // Events of other units arrive here too. Two slots with the same format and unit both accept an
  // event, so FullScreenAd needs a further check for show events.
  if (event.Format != FormatOf(AdUnit) || event.Unit != AdUnit.Value) return;
  AdInfo.UpdateFrom(event);
  switch (event.What) {
    case Kind::Loaded: return OnLoadResult(true);
    case Kind::LoadFailed: return OnLoadResult(false);
    case Kind::Clicked: return listener_.OnAdClicked(*this);
    case Kind::RevenuePaid: return listener_.OnAdRevenuePaid(*this);
    default: return OnShowEvent(event);
  }
}

Task<> Advertisement::TimeOut() {
  co_await RealSeconds(AdUnit.Timeout.TotalSeconds());
  // The timer has to be forgotten before OnLoadResult, because EndLoad cancels a remaining timer
  // and would stop the very task that is running here.
  timeoutTimer_.reset();
  TimedOut = true;
  OnLoadResult(false);
}

void Advertisement::CancelTimeoutTimer() {
  if (timeoutTimer_) std::exchange(timeoutTimer_, std::nullopt)->Stop();
}

void Advertisement::EndLoad(bool success) {
  auto now = WallClock::UtcNow();
  LoadDuration = now - startedLoading_;
  startedLoading_ = now;  // the time of a banner's next reload is measured from here
  CancelTimeoutTimer();
  Loading = false;
  Failed = !success;
}

void Advertisement::BeginShow(const std::string& placement) {
  Used = true;
  startedShowing_ = WallClock::UtcNow();
  AdInfo.Placement = placement;
}

void Advertisement::EndShow() {
  // An ad that was never shown has no start time, so its ScreenDuration stays empty.
  if (Used) ScreenDuration = WallClock::UtcNow() - startedShowing_;
  Playing = false;
}

// The network may have another ad ready for the same unit, so Used keeps this slot from counting
// as ready until Refresh has given it a new request id.
bool FullScreenAd::IsReady() const { return !Used && network_.IsReady(FormatOf(AdUnit), AdUnit.Value); }

// The callback must not be empty, because OnShowEvent takes an empty one to mean that this slot
// isn't showing anything.
void FullScreenAd::Show(const std::string& placement, Callback onClosed) {
  BeginShow(placement);
  onClosed_ = std::move(onClosed);
  network_.Show(FormatOf(AdUnit), AdUnit.Value, placement, GetPostbackData()).Detach();
}

void FullScreenAd::Refresh() {
  // An ad that was neither shown nor failed keeps its request id, so the first load uses the id
  // from construction.
  if (!Used && !Failed) return;
  RequestId = Guid::Random();
  Used = Failed = TimedOut = watched_ = false;
  LoadDuration = ScreenDuration = std::nullopt;
}

void FullScreenAd::OnLoadResult(bool success) {
  // After a timeout Loading is false, so a late answer is dropped here and the listener hears one
  // result per request.
  if (!Loading) return;
  EndLoad(success);
  if (success)
    listener_.OnAdLoaded(*this);
  else
    listener_.OnAdFailedToLoad(*this);
}

void FullScreenAd::OnShowEvent(const AdEvent& event) {
  if (!onClosed_) return;  // the ad on screen belongs to another slot of the same unit
  if (event.What == Kind::RewardReceived) watched_ = true;
  if (event.What == Kind::DisplayFailed) Close({.FailedToShow = true});
  if (event.What == Kind::Hidden) Close({.Watched = watched_});
  if (event.What != Kind::Displayed) return;

  Playing = true;
  listener_.OnAdOpened(*this);
}

void FullScreenAd::Close(AdResult result) {
  EndShow();
  // The callback is taken out before it is called, so a further show event finds none and can't
  // close the ad twice. The listener comes last because it may start the next load, which resets
  // the ad.
  Guarded("The end of an ad could not be told", std::exchange(onClosed_, nullptr), result);
  listener_.OnAdClosed(*this, result);
}

void Banner::Show(const std::string& placement, std::function<void()> onRefresh) {
  BeginShow(placement);
  onRefresh_ = std::move(onRefresh);
  Playing = true;
  paused_ = false;
  // ShowBanner has no parameter for the postback data, unlike Show for full-screen ads, so the
  // data is set beforehand.
  network_.LastCustomData = GetPostbackData();
  network_.ShowBanner(AdUnit.Value, placement);
}

// Unlike Pause, this ends the show: Playing becomes false, and Resume then does nothing.
void Banner::Hide() {
  EndShow();
  network_.HideBanner();
}

void Banner::Pause() {
  if (!Playing || paused_) return;
  paused_ = true;
  network_.HideBanner();
}

void Banner::Resume() {
  if (!Playing || !paused_) return;
  paused_ = false;
  network_.ShowBanner(AdUnit.Value, AdInfo.Placement);
}

void Banner::Destroy() {
  // Destroy can be called directly and again through Dispose, but only the first call has an
  // effect.
  if (std::exchange(destroyed_, true)) return;
  ready_ = false;
  EndShow();
  network_.Events.Unsubscribe(*this);
  network_.DestroyBanner(AdUnit.Value);
  listener_.OnAdClosed(*this, {});
}

void Banner::OnLoadResult(bool success) {
  // There is no check of Loading here, since the network also reloads a banner without a call to
  // Load. A failed reload leaves ready_ as it was, so a banner that was loaded before remains
  // usable.
  EndLoad(success);
  AttemptToLoad = true;
  if (!success) return listener_.OnAdFailedToLoad(*this);

  ready_ = true;
  listener_.OnAdLoaded(*this);
  if (Playing && onRefresh_) onRefresh_();
}

}
