#pragma once
#include <functional>
#include <typeindex>

#include "pelto/analytics/AnalyticsEvent.h"
#include "pelto/analytics/AnalyticsSink.h"
#include "pelto/app/PauseListener.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

// All events pass through this service. It adds the session to each event and gives every sink its own copy. It only
// collects events until it is enabled, when the player has consented and has an account.
class AnalyticsService : public BaseService, public IPauseListener, public IShutdownListener {
public:
  using Sinks = std::vector<std::shared_ptr<IAnalyticsSink>>;
  using ValueSource = std::function<AnalyticsEventParameterValue()>;

  explicit AnalyticsService(const ServiceUtils& utils, Sinks sinks = {})
      : BaseService(utils), sinks_(std::move(sinks)) {}

  void Enable();  // must be called only once
  void TrackEvent(AnalyticsEvent);

  // Adds a parameter to every event for the given kinds of sinks, or for all sinks if none is given. `ValueSource` is
  // called for each event. Throws after Enable.
  void AddDefaultParameter(std::string name, ValueSource, std::vector<std::type_index> sinks = {});

  // Begins a new session. Each run begins one as well, and so does the end of a pause that was longer than the
  // time-out.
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
