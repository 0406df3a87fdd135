#pragma once
#include <functional>
#include <optional>

#include "pelto/ads/AdInfo.h"
#include "platform/data/Guid.h"
#include "platform/task/Task.h"
#include "platform/time/DateTime.h"

namespace Platform {
class AdMediation;
}

namespace Pelto {

class Advertisement;

// Hears what happens to ads, on the main thread.
class IAdvertisementListener {
public:
  virtual void OnAdLoaded(Advertisement&) = 0;
  virtual void OnAdFailedToLoad(Advertisement&) = 0;
  virtual void OnAdOpened(Advertisement&) = 0;
  virtual void OnAdClicked(Advertisement&) = 0;
  virtual void OnAdRevenuePaid(Advertisement&) = 0;
  virtual void OnAdClosed(Advertisement&, AdResult) = 0;

protected:
  ~IAdvertisementListener() = default;
};

// The slot for the ads of one unit: it is loaded, shown, and loaded again.
class Advertisement : public Object {
public:
  static std::shared_ptr<Advertisement> Create(AdUnit, IAdvertisementListener&);  // of the unit's type

  void Load();     // does nothing while the ad is active
  void Dispose();  // nothing is heard of it any more

  virtual bool IsReady() const = 0;
  bool IsActive() const { return IsReady() || Playing || Loading; }
  std::string_view GetState() const;    // as analytics names it
  std::string GetPostbackData() const;  // comes back with the network's reports

  const Pelto::AdUnit AdUnit;
  Pelto::AdInfo AdInfo;
  Guid RequestId = Guid::Random();
  std::optional<TimeSpan> LoadDuration, ScreenDuration;
  bool Loading = false, Failed = false, TimedOut = false, Playing = false;
  bool Used = false;           // it was shown since it was loaded
  bool AttemptToLoad = false;  // a banner that the network has answered before

protected:
  Advertisement(Pelto::AdUnit, IAdvertisementListener&);

  virtual void Refresh() {}  // before each request
  virtual void DidDispose() {}
  virtual void OnLoadResult(bool success) = 0;
  virtual void OnShowEvent(const AdEvent&) {}

  void EndLoad(bool success);
  void BeginShow(const std::string& placement);
  void EndShow();

  IAdvertisementListener& listener_;
  AdMediation& network_;

private:
  void OnEvent(const AdEvent&);
  Task<> TimeOut();
  void CancelTimeoutTimer();

  std::optional<Task<>> timeoutTimer_;
  DateTime startedLoading_, startedShowing_;
};

// An interstitial or a rewarded ad. Only the first result of a request counts.
class FullScreenAd : public Advertisement {
public:
  using Callback = std::function<void(AdResult)>;

  FullScreenAd(Pelto::AdUnit unit, IAdvertisementListener& listener) : Advertisement(std::move(unit), listener) {}

  bool IsReady() const override;
  void Show(const std::string& placement, Callback onClosed);

private:
  void Refresh() override;
  void OnLoadResult(bool success) override;
  void OnShowEvent(const AdEvent&) override;
  void Close(AdResult);

  Callback onClosed_;
  bool watched_ = false;
};

// Once loaded it stays ready, and the network replaces its picture from time to time.
class Banner : public Advertisement {
public:
  Banner(Pelto::AdUnit unit, IAdvertisementListener& listener) : Advertisement(std::move(unit), listener) {}

  bool IsReady() const override { return ready_; }
  void Show(const std::string& placement, std::function<void()> onRefresh);
  void Hide();
  void Pause();  // out of sight, but still playing
  void Resume();
  void Destroy();

private:
  void DidDispose() override { Destroy(); }
  void OnLoadResult(bool success) override;

  std::function<void()> onRefresh_;
  bool ready_ = false, paused_ = false, destroyed_ = false;
};

}
