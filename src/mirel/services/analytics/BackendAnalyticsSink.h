#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/analytics/AnalyticsEvent.h"
#include "pelto/analytics/AnalyticsSink.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Analytics {

// Sends events in batches. After a failed request or a pause they are kept on the disk until they are sent.
class BackendAnalyticsSink : public BaseService, public IAnalyticsSink {
public:
  explicit BackendAnalyticsSink(const ServiceUtils&, TimeSpan timeBetweenCalls = {0, 0, 10}, int batchSize = 100);

  void ForceSendEvents() { wake_.Complete(); }  // ends the wait for the next batch

  void Enable() override;  // may be called only once
  void TrackEvent(const AnalyticsEvent&) override;
  void OnPause() override { Spill({}); }
  void TakeDown() override;

private:
  using Events = std::vector<std::shared_ptr<AnalyticsEvent>>;

  Task<> SendUntilTakenDown();
  Task<> SendEvents();
  Events StoredBatch() const;
  void Forget(const Events& sent);
  void Spill(const Events& givenUp);

  TimeSpan timeBetweenCalls_;
  int batchSize_;
  Events inMemory_;
  Completion<> wake_;  // each batch waits for a new one
  bool enabled_ = false;
  bool takenDown_ = false;
};

}
