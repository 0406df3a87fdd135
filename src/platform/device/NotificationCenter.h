#pragma once
#include <map>
#include <optional>

#include "platform/device/Alarm.h"
#include "platform/device/DesktopNotifier.h"
#include "platform/files/Files.h"
#include "platform/object/Signal.h"
#include "platform/task/Task.h"

namespace Platform {

enum class NotificationPermission { NotRequested, Allowed, Denied };

struct NotificationChannel {
  std::string Id, Name, Description;
};

struct LocalNotification {
  int Id = 0;
  std::string Channel, Title, Text;
  DateTime FireTime;  // in UTC
  std::string Data;   // for the game; the player doesn't see it
};

// Shows notifications on the desktop at their time. What falls due while the game doesn't run is dropped.
//   stand-in                   fail                refuse
//   notification-permission    stays undecided     denied
class NotificationCenter : public Object {
public:
  using Notifications = std::map<int, LocalNotification>;  // by id

  static NotificationCenter& Current();
  ~NotificationCenter() override;

  void Open(Files folder, DesktopNotifier::Sender);  // must be called before all other functions

  NotificationPermission Permission() const { return permission_; }
  void SetPermission(NotificationPermission);
  Task<NotificationPermission> RequestPermission();  // asks the player only while the permission is undecided

  const std::vector<NotificationChannel>& Channels() const { return channels_; }
  void SetChannels(std::vector<NotificationChannel>);

  void Schedule(LocalNotification);  // replaces a notification with the same id
  void Cancel(int id);               // works for scheduled and for shown notifications
  const Notifications& Scheduled() const { return scheduled_; }
  const Notifications& Shown() const { return shown_; }

  // Code that moves the clock calls this too, so that nothing is shown late.
  void ShowWhatIsDue();

  Signal<const LocalNotification&> OnShown, OnClicked;

private:
  void Load();
  void Changed();
  enum class When { Now, InBackground };
  void Save(When = When::Now);
  void SetAlarm();
  void Show(const LocalNotification&);
  void Click(int id);

  std::optional<Files> folder_;
  NotificationPermission permission_{};
  std::vector<NotificationChannel> channels_;
  Notifications scheduled_, shown_;
  bool unsaved_ = false;
  std::optional<DesktopNotifier> desktop_;
  std::optional<Alarm> alarm_;
};

}
