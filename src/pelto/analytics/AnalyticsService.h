#pragma once
#include <functional>
#include <typeindex>

#include "pelto/analytics/AnalyticsEvent.h"
#include "pelto/analytics/AnalyticsSink.h"
#include "pelto/app/PauseListener.h"
#include "pelto/service/BaseService.h"

namespace Pelto {

// Adds the session to each event and gives every sink its own copy. Until it is enabled, it only collects events.
class AnalyticsService : public BaseService, public IPauseListener, public IShutdownListener {
public:
  using Sinks = std::vector<std::shared_ptr<IAnalyticsSink>>;
  using ValueSource = std::function<AnalyticsEventParameterValue()>;

  explicit AnalyticsService(const ServiceUtils& utils, Sinks sinks = {})
      : BaseService(utils), sinks_(std::move(sinks)) {}

  void Enable();  // must be called only once
  void TrackEvent(AnalyticsEvent);

  // Adds a parameter to every event for these kinds of sinks, or for all. `ValueSource` is called for each event.
  void AddDefaultParameter(std::string name, ValueSource, std::vector<std::type_index> sinks = {});

  // Each run begins a session as well, and so does the end of a pause that was longer than the time-out.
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
