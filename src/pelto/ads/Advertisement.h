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

class Advertisement : public Object {
public:
  static std::shared_ptr<Advertisement> Create(AdUnit, IAdvertisementListener&);

  void Load();     // does nothing while the ad is active
  void Dispose();  // the listener isn't told anything any more

  virtual bool IsReady() const = 0;
  bool IsActive() const { return IsReady() || Playing || Loading; }
  std::string_view GetState() const;    // the name of the state in analytics
  std::string GetPostbackData() const;  // the network returns this text with its reports

  const Pelto::AdUnit AdUnit;
  Pelto::AdInfo AdInfo;
  Guid RequestId = Guid::Random();
  std::optional<TimeSpan> LoadDuration, ScreenDuration;
  bool Loading = false, Failed = false, TimedOut = false, Playing = false;
  bool Used = false;           // the ad was shown since it was loaded
  bool AttemptToLoad = false;  // the network has answered a request for this banner before

protected:
  Advertisement(Pelto::AdUnit, IAdvertisementListener&);

  virtual void Refresh() {}  // called before each request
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

// A banner stays ready once it is loaded. The network replaces its picture from time to time.
class Banner : public Advertisement {
public:
  Banner(Pelto::AdUnit unit, IAdvertisementListener& listener) : Advertisement(std::move(unit), listener) {}

  bool IsReady() const override { return ready_; }
  void Show(const std::string& placement, std::function<void()> onRefresh);
  void Hide();
  void Pause();  // hides the banner, which keeps playing
  void Resume();
  void Destroy();

private:
  void DidDispose() override { Destroy(); }
  void OnLoadResult(bool success) override;

  std::function<void()> onRefresh_;
  bool ready_ = false, paused_ = false, destroyed_ = false;
};

}
