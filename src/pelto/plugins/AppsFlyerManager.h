#pragma once
#include "pelto/analytics/AnalyticsEvent.h"
#include "pelto/analytics/AnalyticsSink.h"
#include "pelto/service/PluginManagers.h"
#include "platform/device/Attribution.h"

namespace Pelto {

// Makes links with which players invite others, and finds out which link brought this player.
class AppsFlyerManager : public Object, public IPluginManager, public IAnalyticsSink {
public:
  using Link = Attribution::Answer;
  using Data = Attribution::Answer;  // a JSON object as text
  struct Listener {
    std::function<void(const Data&)> OnConversionData, OnAppOpenAttribution;
  };

  explicit AppsFlyerManager(std::string landingUrl) : landingUrl_(std::move(landingUrl)) {}

  bool Supported() const override { return true; }
  void InitAndStart(std::string customerId);  // events are kept until this is called

  void TrackEvent(const AnalyticsEvent&) override;
  void TakeDown() override;

  // Can be called once. The listener gets all earlier data at once. Then the link that started the game is forgotten.
  void SetConversionDataListener(Listener);

  // Always answers, but never before this call returns. The parameters "c" and "pid" are reserved.
  Task<Link> GenerateUserInviteLink(std::string templateId, std::string campaign, LinkParameters);

private:
  enum class State { Holding, Started, TakenDown };
  using Callback = std::function<void(const Data&)> Listener::*;

  void Tell(Callback, const Data&);

  std::string landingUrl_;
  State state_ = State::Holding;
  std::vector<AnalyticsEvent> delayedEvents_;
  std::optional<Listener> listener_;
  std::vector<std::pair<Callback, Data>> callbackQueue_;
};

}
