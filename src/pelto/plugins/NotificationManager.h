#pragma once
#include "pelto/plugins/Notification.h"
#include "pelto/service/PluginManagers.h"
#include "platform/device/NotificationCenter.h"

namespace Pelto {

enum class RequestAuthorizationStatus { Authorized = 1, Denied = 5, NotRequested = 10, Other = 15 };

class NotificationManager : public Object, public IPluginManager {
public:
  explicit NotificationManager(Files folder, DesktopNotifier::Sender = {});

  bool Supported() const override { return true; }
  void Initialize();  // must be called once, before anything is registered or scheduled
  void TakeDown();

  // If a notification was opened before, all listeners are told of it again.
  void Subscribe(Object& subscriber, std::function<void(const ReceivedNotification&)>);
  void Unsubscribe(const Object& subscriber) { listeners_.Unsubscribe(subscriber); }
  void NotifyNotificationClicked();

  Task<std::string> RequestAuthorization();  // returns the device's token, which is empty on a desktop
  RequestAuthorizationStatus GetAuthorizationStatus() const;
  void SetAuthorized(bool);  // for desktops, which have no settings page for this
  bool CheckRequestAuthorizationIsPending() const;
  bool CheckNotificationEnabled(const std::vector<NotificationChannel>&) const;

  void RegisterChannelsAndClearOldChannels(std::vector<NotificationChannel>);
  bool ScheduleNotification(const Notification&);  // returns false if its time is less than two seconds ahead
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
