#pragma once
#include "pelto/analytics/AnalyticsSink.h"
#include "platform/device/UsageReports.h"

namespace Pelto {

class FirebaseManager;

// Events are kept until the FirebaseManager has settled, and dropped if it couldn't start.
class FirebaseAnalyticsSink : public Object, public IAnalyticsSink {
public:
  static constexpr std::size_t FireAnlytParamCountLimit = 25;
  static constexpr int FireAnlytParamNameLengthLimit = 40, FireAnlytParamStringValueLengthLimit = 100;

  static std::shared_ptr<FirebaseAnalyticsSink> Following(FirebaseManager&);

  void TrackEvent(const AnalyticsEvent&) override;
  void TakeDown() override { enabled_ = false; }

private:
  void Settle(bool usable);

  std::vector<UsageReports::Event> held_;
  bool settled_ = false, enabled_ = false;
};

}
