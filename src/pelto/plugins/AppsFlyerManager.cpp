/*
 * Passes analytics events to the attribution service and hands the data it sends back to one
 * listener. Two queues bridge the time until each side is ready: events wait until InitAndStart,
 * and conversion or app-open data waits until a listener is set. TakeDown ends both flows, while
 * invite links are made without regard to this state.
 */
#include "pelto/plugins/AppsFlyerManager.h"

#include "platform/device/Patience.h"
#include "platform/log/Log.h"
#include "platform/text/Numbers.h"
#include "platform/text/Text.h"

namespace Pelto {

namespace {

void ReportAdRevenue(const Attribution::Values& values) {
  bool complete = values.contains("ad_ntw") && values.contains("currency") && values.contains("value");
  // A value that can't be read as a number ends in the same error as a missing one.
  auto revenue = complete ? ReadNumber<double>(values.at("value")) : std::nullopt;
  if (!revenue) return Log::Error("An ad's revenue lacks its network, currency or value.");
  Attribution::Current().AdRevenues.Add({values.at("ad_ntw"), values.at("currency"), *revenue, values});
}

}

void AppsFlyerManager::InitAndStart(std::string customerId) {
  auto& attribution = Attribution::Current();
  if (state_ != State::Started) {
    attribution.OnConversionData.Subscribe(*this, [this](auto& data) { Tell(&Listener::OnConversionData, data); });
    attribution.OnAppOpenAttribution.Subscribe(*this,
                                               [this](auto& data) { Tell(&Listener::OnAppOpenAttribution, data); });
  }
  // The subscriptions above come first, so data that arrives as soon as the service starts finds
  // its handler.
  attribution.Start(std::move(customerId));
  state_ = State::Started;
  // The state must already be Started here, or TrackEvent would put every event back into the
  // queue.
  for (const auto& event : std::exchange(delayedEvents_, {})) TrackEvent(event);
}

void AppsFlyerManager::TrackEvent(const AnalyticsEvent& event) {
  if (!event.SendToAppsflyer && !event.SendToAppsFlyerAdRevenue) return;
  if (state_ == State::Holding) delayedEvents_.push_back(event);
  if (state_ != State::Started) return;

  Attribution::Values values;
  for (const auto& [name, value] : event.Parameters) values[name] = value.Value.value_or("");
  if (event.SendToAppsflyer) Attribution::Current().Events.Add({event.Name, values});
  if (event.SendToAppsFlyerAdRevenue) ReportAdRevenue(values);
}

void AppsFlyerManager::TakeDown() { state_ = State::TakenDown; }

void AppsFlyerManager::SetConversionDataListener(Listener listener) {
  if (listener_) throw std::logic_error("CallbackListener ja setado");
  listener_ = std::move(listener);
  // listener_ must be set before this loop, since Tell would otherwise queue the data again.
  for (const auto& [callback, data] : std::exchange(callbackQueue_, {})) Tell(callback, data);
}

void AppsFlyerManager::Tell(Callback callback, const Data& data) {
  if (state_ == State::TakenDown) return;
  if (!listener_) {
    callbackQueue_.emplace_back(callback, data);
    return;
  }
  ((*listener_).*callback)(data);
}

Task<AppsFlyerManager::Link> AppsFlyerManager::GenerateUserInviteLink(std::string templateId, std::string campaign,
                                                                      LinkParameters parameters) {
  for (const auto& [name, value] : parameters)
    if (name == "c" || name == "pid") throw std::invalid_argument("The link parameter " + name + " is reserved.");
  if (IsBlank(templateId)) {
    // Waiting a frame keeps even this early failure from being answered before the call returns.
    co_await NextFrame();
    co_return std::unexpected("No link template is configured.");
  }

  parameters.emplace(parameters.begin(), "t", templateId);
  // With the campaign "spring", the link gets c = "User_invite - spring". The check above ensures
  // that the caller's parameters hold no second "c".
  parameters.emplace_back("c", "User_invite - " + campaign);
  auto link = Attribution::Current().MakeLink(landingUrl_, std::move(parameters));
  co_return co_await AnswerOr(link, std::unexpected("The link didn't come in time."));
}

}
