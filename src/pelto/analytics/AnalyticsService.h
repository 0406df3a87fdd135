#pragma once
#include <functional>
#include <typeindex>

#include "pelto/analytics/AnalyticsEvent.h"
#include "pelto/analytics/AnalyticsSink.h"
#include "pelto/app/PauseListener.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

// The hub that all events pass. It marks each with the session and gives every sink a copy of its own. Until it is
// enabled, that is until the player has consented and has an account, it only collects them.
class AnalyticsService : public BaseService, public IPauseListener, public IShutdownListener {
public:
  using Sinks = std::vector<std::shared_ptr<IAnalyticsSink>>;
  using ValueSource = std::function<AnalyticsEventParameterValue()>;

  explicit AnalyticsService(const ServiceUtils& utils, Sinks sinks = {})
      : BaseService(utils), sinks_(std::move(sinks)) {}

  void Enable();  // once
  void TrackEvent(AnalyticsEvent);

  // Added to every event for the given kinds of sink, or for all if none is given. The value is asked for each time.
  // An error after Enable.
  void AddDefaultParameter(std::string name, ValueSource, std::vector<std::type_index> sinks = {});

  // A new session begins with each run, and after a pause that was longer than the time-out.
  void ForceRenewSession() { sessionId_ = Guid::Random(); }
  void SetCustomSessionTimeout(int minutes) { sessionTimeoutMinutes_ = minutes; }

  Task<> DidPause() override;
  Task<> DidResume() override;
  void Shutdown() override;

private:
  enum class State { Collecting, Enabled, ShutDown };

  struct DefaultParameter {
    std::string Name;
    ValueSource Value;
    std::vector<std::type_index> Sinks;
  };

  void Deliver(AnalyticsEvent);
  AnalyticsEvent CopyFor(const IAnalyticsSink&, const AnalyticsEvent&) const;

  Sinks sinks_;
  State state_ = State::Collecting;
  std::vector<AnalyticsEvent> delayedEvents_;
  std::vector<DefaultParameter> defaultParameters_;

  Guid sessionId_ = Guid::Random();
  int sessionTimeoutMinutes_ = 30;
  DateTime pauseTime_;  // in UTC
};

}
