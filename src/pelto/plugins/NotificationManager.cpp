/*
 * Schedules local notifications through the shared NotificationCenter and tells the listeners when
 * one is shown or clicked. The response travels as text: ScheduleNotification writes it with
 * ToDataText, and Deliver reads it back when the center reports the notification. The last clicked
 * one is remembered for listeners that subscribe later. Initialize must come before channels are
 * registered or anything is scheduled.
 */
#include "pelto/plugins/NotificationManager.h"

#include "platform/device/Patience.h"
#include "platform/log/Log.h"
#include "platform/time/WallClock.h"

namespace Pelto {

namespace {

constexpr auto LeastLeadTime = TimeSpan::FromSeconds(2);
constexpr std::string_view PushChannelId = "fcm_fallback_notification_channel";  // the push service uses this channel

}

NotificationManager::NotificationManager(Files folder, DesktopNotifier::Sender sender) {
  center_.Open(std::move(folder), std::move(sender));
}

void NotificationManager::Initialize() {
  if (std::exchange(initialized_, true)) throw std::logic_error("already initialized");
  center_.OnShown.Subscribe(*this, [this](const auto& notification) { Deliver(notification, /*opened=*/false); });
  center_.OnClicked.Subscribe(*this, [this](const auto& notification) {
    // Stored before the listeners are told, because NotifyNotificationClicked delivers from this
    // field. It stays set afterwards, so listeners must cope with hearing of the same click more
    // than once.
    lastOpened_ = notification;
    NotifyNotificationClicked();
  });
}

// Ends the reports from the center only. Notifications can still be scheduled, since initialized_
// stays true.
void NotificationManager::TakeDown() {
  center_.OnShown.Unsubscribe(*this);
  center_.OnClicked.Unsubscribe(*this);
}

void NotificationManager::RequireInitialized() const {
  if (!initialized_) throw std::logic_error("NotificationManager not initialized");
}

void NotificationManager::Subscribe(Object& subscriber, std::function<void(const ReceivedNotification&)> listener) {
  listeners_.Subscribe(subscriber, std::move(listener));
  // Lets a listener that subscribes after the click still learn of it.
  NotifyNotificationClicked();
}

void NotificationManager::NotifyNotificationClicked() {
  if (lastOpened_) Deliver(*lastOpened_, /*opened=*/true);
}

void NotificationManager::Deliver(const LocalNotification& notification, bool opened) {
  auto data = NotificationResponse::FromDataText(notification.Data);
  if (!data) return Log::Error("The notification {} has data that can't be read.", notification.Id);
  listeners_.Emit({.Id = std::to_string(notification.Id), .Data = std::move(*data), .NotificationOpened = opened});
}

Task<std::string> NotificationManager::RequestAuthorization() {
  // The answer itself is ignored, as is a missing one. Callers learn the outcome from
  // GetAuthorizationStatus.
  co_await AnswerOr(center_.RequestPermission(), NotificationPermission::NotRequested);
  co_return "";
}

RequestAuthorizationStatus NotificationManager::GetAuthorizationStatus() const {
  switch (center_.Permission()) {
    case NotificationPermission::NotRequested: return RequestAuthorizationStatus::NotRequested;
    case NotificationPermission::Allowed: return RequestAuthorizationStatus::Authorized;
    case NotificationPermission::Denied: return RequestAuthorizationStatus::Denied;
  }
  // Reached only if the permission has a value outside the three cases.
  return RequestAuthorizationStatus::Other;
}

void NotificationManager::SetAuthorized(bool authorized) {
  center_.SetPermission(authorized ? NotificationPermission::Allowed : NotificationPermission::Denied);
}

bool NotificationManager::CheckRequestAuthorizationIsPending() const {
  return GetAuthorizationStatus() == RequestAuthorizationStatus::NotRequested;
}

bool NotificationManager::CheckNotificationEnabled(const std::vector<NotificationChannel>& channels) const {
  auto isRegistered = [&](const auto& channel) {
    return std::ranges::count(center_.Channels(), channel.Id, &NotificationChannel::Id) > 0;
  };
  // With an empty list of channels, the permission alone decides.
  return center_.Permission() == NotificationPermission::Allowed && std::ranges::all_of(channels, isRegistered);
}

void NotificationManager::RegisterChannelsAndClearOldChannels(std::vector<NotificationChannel> channels) {
  RequireInitialized();
  // The new list replaces the old one, so the push service's channel is carried over unless the
  // caller supplies it. Every other old channel that isn't in the new list is dropped.
  for (const auto& old : center_.Channels())
    if (old.Id == PushChannelId && !std::ranges::count(channels, old.Id, &NotificationChannel::Id))
      channels.push_back(old);
  center_.SetChannels(std::move(channels));
}

bool NotificationManager::ScheduleNotification(const Notification& notification) {
  RequireInitialized();
  // At 12:00:00, a notification for 12:00:01 is refused and one for 12:00:02 is accepted.
  if (notification.FireDate - WallClock::UtcNow() < LeastLeadTime) {
    Log::Info("Notification '{}' is scheduled in the past. Ignoring.", notification.Id);
    return false;
  }
  // CancelNotification derives the same number from the Id, which is how it finds this
  // notification again.
  center_.Schedule({.Id = notification.AndroidId(),
                    .Channel = notification.Channel,
                    .Title = notification.Title,
                    .Text = notification.Body,
                    .FireTime = notification.FireDate,
                    .Data = notification.Data.ToDataText()});
  return true;
}

}
