/*
 * Hands events to the sinks, with a separate copy for each. Events tracked before Enable wait in a
 * queue and are delivered in their order when it is called; once an enabled service is shut down,
 * new events are dropped. Default parameters must be added before Enable, but their values are
 * read anew for each copy.
 */
#include "pelto/analytics/AnalyticsService.h"

#include <algorithm>

#include "platform/log/Log.h"
#include "platform/time/WallClock.h"

namespace Pelto {

void AnalyticsService::Enable() {
  if (state_ == State::Enabled) throw std::logic_error("Tentando habilitar o AnalyticsService mais de uma vez");
  if (state_ == State::ShutDown) throw std::logic_error("Tentando habilitar o AnalyticsService após um TakeDown");

  state_ = State::Enabled;
  // The sinks are enabled before the queue is emptied into them.
  for (auto& sink : sinks_) sink->Enable();
  for (auto& event : std::exchange(delayedEvents_, {})) Deliver(std::move(event));
}

void AnalyticsService::TrackEvent(AnalyticsEvent event) {
  if (state_ == State::Enabled)
    Deliver(std::move(event));
  else if (state_ == State::Collecting)
    delayedEvents_.push_back(std::move(event));
}

void AnalyticsService::Deliver(AnalyticsEvent event) {
  // An event's own session_id is kept and only logged, since adding a second one would throw.
  if (event.Find("session_id"))
    Log::Error("The event {} brings a session_id of its own.", event.Name);
  else
    event.AddParameter("session_id", sessionId_);

  for (auto& sink : sinks_) sink->TrackEvent(CopyFor(*sink, event));
}

AnalyticsEvent AnalyticsService::CopyFor(const IAnalyticsSink& sink, const AnalyticsEvent& event) const {
  auto copy = event;
  copy.Id = Guid::Random();
  // The copy carries the time of delivery, so an event from the queue is dated to Enable.
  copy.Date = WallClock::UtcNow();
  // An empty list means all sinks. Otherwise the sink's exact class has to be listed; a base class
  // doesn't match.
  for (const auto& [name, value, kinds] : defaultParameters_)
    if (kinds.empty() || std::ranges::count(kinds, std::type_index(typeid(sink)))) copy.AddParameter(name, value());
  return copy;
}

void AnalyticsService::AddDefaultParameter(std::string name, ValueSource value, std::vector<std::type_index> sinks) {
  if (state_ == State::Enabled)
    throw std::logic_error("Defina os parâmetros padrões antes de habilitar o AnalyticsService");
  if (!value) throw std::logic_error("Valor do parâmetro não pode ser nulo");
  defaultParameters_.push_back({std::move(name), std::move(value), std::move(sinks)});
}

Task<> AnalyticsService::DidPause() {
  pauseTime_ = WallClock::UtcNow();
  for (auto& sink : sinks_) sink->OnPause();
  return Ready();
}

Task<> AnalyticsService::DidResume() {
  // A pause of exactly the limit keeps the session.
  if ((WallClock::UtcNow() - pauseTime_).TotalMinutes() > sessionTimeoutMinutes_) ForceRenewSession();
  for (auto& sink : sinks_) sink->OnResume();
  return Ready();
}

void AnalyticsService::Shutdown() {
  if (state_ == State::Enabled) state_ = State::ShutDown;
  for (auto& sink : sinks_) sink->TakeDown();
}

}
