#pragma once
#include "pelto/Pelto.h"

namespace Pelto {

struct AnalyticsEvent;

// A place where events end up. Each sink is offered every event and picks its own by the event's flags.
class IAnalyticsSink {
public:
  virtual ~IAnalyticsSink() = default;

  virtual void TrackEvent(const AnalyticsEvent&) = 0;
  virtual void TakeDown() = 0;

  virtual void Enable() {}
  virtual void OnPause() {}
  virtual void OnResume() {}
};

// Takes every event and does nothing with it.
class LoggerSink : public IAnalyticsSink {
public:
  void TrackEvent(const AnalyticsEvent&) override {}
  void TakeDown() override {}
};

}
