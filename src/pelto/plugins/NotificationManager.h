#pragma once
#include "pelto/plugins/Notification.h"
#include "pelto/service/PluginManagers.h"
#include "platform/device/NotificationCenter.h"

namespace Pelto {

enum class RequestAuthorizationStatus { Authorized = 1, Denied = 5, NotRequested = 10, Other = 15 };

// Notifications that the device shows at their time.
class NotificationManager : public Object, public IPluginManager {
public:
  explicit NotificationManager(Files folder, DesktopNotifier::Sender = {});

  bool Supported() const override { return true; }
  void Initialize();  // once, before anything is registered or scheduled
  void TakeDown();    // listeners hear no more

  // Everyone hears again of the notification that was last opened, if there is one.
  void Subscribe(Object& subscriber, std::function<void(const ReceivedNotification&)>);
  void Unsubscribe(const Object& subscriber) { listeners_.Unsubscribe(subscriber); }
  void NotifyNotificationClicked();

  Task<std::string> RequestAuthorization();  // gives the device's token, and a desktop has none
  RequestAuthorizationStatus GetAuthorizationStatus() const;
  void SetAuthorized(bool);  // a desktop has no page of settings where the player could say so
  bool CheckRequestAuthorizationIsPending() const;
  bool CheckNotificationEnabled(const std::vector<NotificationChannel>&) const;

  void RegisterChannelsAndClearOldChannels(std::vector<NotificationChannel>);
  bool ScheduleNotification(const Notification&);  // false if it is less than two seconds ahead
  void CancelNotification(const Notification& notification) { center_.Cancel(notification.AndroidId()); }

private:
  void RequireInitialized() const;
  void Deliver(const LocalNotification&, bool opened);

  NotificationCenter& center_ = NotificationCenter::Current();
  Signal<const ReceivedNotification&> listeners_;
  std::optional<LocalNotification> lastOpened_;
  bool initialized_ = false;
};

}
