#pragma once
#include "pelto/Pelto.h"

namespace Pelto {

struct AnalyticsEvent;

// Each sink is offered every event, and uses the event's flags to pick the ones it wants.
class IAnalyticsSink {
public:
  virtual ~IAnalyticsSink() = default;

  virtual void TrackEvent(const AnalyticsEvent&) = 0;
  virtual void TakeDown() = 0;

  virtual void Enable() {}
  virtual void OnPause() {}
  virtual void OnResume() {}
};

// Accepts every event and does nothing with it.
class LoggerSink : public IAnalyticsSink {
public:
  void TrackEvent(const AnalyticsEvent&) override {}
  void TakeDown() override {}
};

}
