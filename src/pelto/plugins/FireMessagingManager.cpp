/*
 * Gets the push token and passes on those push messages that carry a response for the game. Both
 * paths need a usable FirebaseManager, and both subscribe to the push service only when first
 * needed. A message goes from the service through Receive, which filters and parses it, to the
 * listeners.
 */
#include "pelto/plugins/FireMessagingManager.h"

#include "pelto/plugins/FirebaseManager.h"
#include "platform/device/Patience.h"
#include "platform/log/Log.h"
#include "platform/text/Text.h"

namespace Pelto {

Task<std::string> FireMessagingManager::GetToken() {
  if (!firebase_->HasReported()) throw std::logic_error("not initialized");
  if (!firebase_->IsUsable()) co_return "";

  auto& push = PushMessaging::Current();
  // Subscribed before the cached token is returned, so that a token the service sends later
  // replaces the old one.
  if (!std::exchange(tokenRequested_, true))
    push.OnTokenReceived.Subscribe(*this, [this](const std::string& token) { token_ = token; });
  if (!IsBlank(token_)) co_return token_;

  auto token = co_await AnswerOr(push.RequestToken(), std::nullopt);
  if (!token) Log::Info("The push service gave no token.");
  // A failure leaves the token empty, so the next call asks again.
  token_ = token.value_or("");
  co_return token_;
}

void FireMessagingManager::AddMessageReceivedListener(Object& subscriber,
                                                      std::function<void(const ReceivedNotification&)> listener) {
  listeners_.Subscribe(subscriber, std::move(listener));
  if (std::exchange(receivingMessages_, true)) return;
  PushMessaging::Current().OnMessageReceived.Subscribe(*this, [this](const auto& message) { Receive(message); });
}

void FireMessagingManager::Receive(const PushMessage& message) {
  if (!firebase_->IsUsable()) return;
  Log::Info("Push message {}", message.Id);
  bool isForOthers = message.Data.contains("data") || message.Data.contains("af-uinstall-tracking");
  // Messages without data or with one of these keys are skipped silently, while a missing or
  // unreadable "Response" below is an error.
  if (message.Data.empty() || isForOthers) return;

  auto response = message.Data.find("Response");
  auto data = response == message.Data.end() ? std::nullopt : NotificationResponse::FromText(response->second);
  if (!data) return Log::Error("The push message {} has data that can't be read.", message.Id);
  listeners_.Emit({.Id = message.Id, .Data = std::move(*data), .NotificationOpened = message.Opened});
}

}
