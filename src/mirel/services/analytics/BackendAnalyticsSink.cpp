/*
 * Collects events in memory and posts them in batches from a single loop that runs from Enable to
 * TakeDown. The loop wakes when the time between calls is over, when memory holds a full batch, or
 * on ForceSendEvents; all of these complete `wake_`. Events on the disk fill a batch first, and
 * those in memory take the room that is left. An accepted batch is deleted wherever its events are
 * by then, while a failed one sends memory to the disk.
 */
#include "mirel/services/analytics/BackendAnalyticsSink.h"

#include <algorithm>

#include "platform/frame/Wait.h"
#include "platform/log/Log.h"
#include "platform/time/WallClock.h"
#include "wire/api/AnalyticsEvent.h"
#include "wire/api/DovraApiEndpoint.h"

namespace Mirel::Analytics {

namespace {

constexpr int DaysToKeepUnsent = 2;

using Events = std::vector<std::shared_ptr<AnalyticsEvent>>;

// The timer completes the object it was given. One left over from a round that was woken early
// therefore doesn't cut a later wait short.
Task<> CompleteAfter(TimeSpan delay, Completion<> completion) {
  co_await RealSeconds(delay.TotalSeconds());
  completion.Complete();
}

std::vector<Wire::AnalyticsEvent> ToWire(const Events& events) {
  std::vector<Wire::AnalyticsEvent> records;
  for (const auto& event : events) {
    auto& record = records.emplace_back(event->Name, event->Date);
    for (const auto& [name, value] : event->Parameters) record.Parameters[name] = value.Value;
  }
  return records;
}

// Returns the events to give up, not those to keep. The limit is a midnight in UTC: at any hour of
// 10 March it is 8 March 0:00, and only earlier events are returned.
Events Outdated(Events events) {
  auto limit = WallClock::UtcNow().Date().AddDays(-DaysToKeepUnsent);
  std::erase_if(events, [&](const auto& event) { return event->Date >= limit; });
  return events;
}

// Compares by Id, because an event read from the disk is another object than the one in memory.
bool Contains(const Events& events, const AnalyticsEvent& wanted) {
  return std::ranges::any_of(events, [&](const auto& event) { return event->Id == wanted.Id; });
}

void Remove(Session& session, const Events& events) {
  if (events.empty()) return;
  auto isAmongThem = [&](const AnalyticsEvent& event) { return Contains(events, event); };
  for (const auto& stored : session.GetRepository<AnalyticsEvent>().Where(isAmongThem)) session.Remove(stored);
}

bool Write(Session& session) {
  auto done = session.Complete();
  if (!done) Log::Error("{}", done.error().what());
  return done.has_value();
}

}

BackendAnalyticsSink::BackendAnalyticsSink(const ServiceUtils& utils, TimeSpan timeBetweenCalls, int batchSize)
    : BaseService(utils), timeBetweenCalls_(timeBetweenCalls), batchSize_(batchSize) {
  if (timeBetweenCalls.Ticks() <= 0) throw std::out_of_range("timeBetweenCalls");
  if (batchSize <= 0) throw std::out_of_range("batchSize");
}

void BackendAnalyticsSink::Enable() {
  // A second loop would post the same batches again.
  if (enabled_) throw std::logic_error("Enable já executado.");
  enabled_ = true;
  SendUntilTakenDown().Detach();
}

void BackendAnalyticsSink::TrackEvent(const AnalyticsEvent& event) {
  if (!event.SendToBi || takenDown_) return;
  if (!Contains(inMemory_, event)) inMemory_.push_back(std::make_shared<AnalyticsEvent>(event));
  if (std::ssize(inMemory_) >= batchSize_) ForceSendEvents();
}

void BackendAnalyticsSink::TakeDown() {
  // Set before the wake-up, so that the loop finds it when it goes on.
  takenDown_ = true;
  wake_.Complete();
}

Task<> BackendAnalyticsSink::SendUntilTakenDown() {
  while (!takenDown_) {
    CompleteAfter(timeBetweenCalls_, wake_).Detach();
    co_await wake_.Wait();
    co_await NextFrame();  // events that come in the same frame are sent together
    // TakeDown may have come during either wait.
    if (takenDown_) break;

    // Replaced before the request, so that a wake-up during the request counts for the next round
    // and isn't lost.
    wake_ = {};
    // An exception is logged here, since otherwise it would end the loop and no further batch
    // would go out.
    try {
      co_await SendEvents();
    } catch (...) { Log::Exception(std::current_exception(), "while sending events"); }
  }
}

Task<> BackendAnalyticsSink::SendEvents() {
  auto stored = StoredBatch();
  auto batch = stored;
  // With a batch size of 100, 30 stored events and 90 in memory, 70 are taken from memory. The
  // disk yields at most a full batch, so the number can't be negative.
  auto fromMemory = std::min(batchSize_ - std::ssize(stored), std::ssize(inMemory_));
  batch.insert(batch.end(), inMemory_.begin(), inMemory_.begin() + fromMemory);
  if (batch.empty()) co_return;

  auto answer = co_await Api().Post(Wire::DovraApiEndpoint.TrackEvent, {{"eventos", ToWire(batch)}});
  // After a failure only events that were read from the disk can be given up; those in memory are
  // saved whatever their age.
  if (answer.Ok())
    Forget(batch);
  else
    Spill(Outdated(stored));
}

Events BackendAnalyticsSink::StoredBatch() const {
  auto session = Documents().CreateSession();
  return session.GetRepository<AnalyticsEvent>().Where(nullptr, /*skip=*/0, /*limit=*/batchSize_);
}

// The sent events may be in memory or on the disk: a pause during the request moves them to the disk.
void BackendAnalyticsSink::Forget(const Events& sent) {
  auto erased = std::erase_if(inMemory_, [&](const auto& event) { return Contains(sent, *event); });
  // All sent events were still in memory, so the disk needn't be opened.
  if (erased == sent.size()) return;

  auto session = Documents().CreateSession();
  Remove(session, sent);
  Write(session);
}

// Moves all events from memory to the disk, and deletes the `givenUp` ones there.
void BackendAnalyticsSink::Spill(const Events& givenUp) {
  auto session = Documents().CreateSession();
  Remove(session, givenUp);
  for (const auto& event : inMemory_) session.Save(event);
  // If the write fails, the events stay in memory and get another chance with a later batch.
  if (Write(session)) inMemory_.clear();
}

}
