#pragma once
#include "mirel/services/Mirel.h"
#include "pelto/app/PauseListener.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "platform/time/TimeSpan.h"

namespace Wire {
struct NotificationConfigElementMirelConfig;
struct NotificationConfigModel;
}

namespace Mirel {
struct BasePuzzle;
}

namespace Mirel::Notifications {

struct NotificationBuilder;
struct NotificationRequestAuthorization;

class NotificationService : public BaseService, public IBootable, public IShutdownListener {
public:
  using BaseService::BaseService;
  using Reminder = Wire::NotificationConfigElementMirelConfig;

  Task<> TryAuthorize();     // must be called before anything is scheduled
  void LoadNotifications();  // forgets the earlier schedule and makes a new one
  void Shutdown() override;

  std::string GetAuthorizationStatus() const;  // "Authorized", "Denied", "NotRequested" or "Other"
  bool RemindersOn() const;
  void SetRemindersOn(bool);  // reminders that are switched off are still scheduled, but not shown

  // These functions say when the game explains in a dialog why the system asks for permission.
  bool CanShowRequest() const;   // the system hasn't asked yet
  bool CanShowTutorial() const;  // the player has refused, and hasn't seen the explanation
  std::shared_ptr<NotificationRequestAuthorization> GetNotificationRequestAuthorization() const;
  void UpdateNotificationRequestAuthorization();  // notes that the player has seen the explanation

  void OnPuzzleComplete(const BasePuzzle&);
  void TryScheduleFullPiggyBank();
  // The reminder comes up to 15 minutes before its time of day. If that is too soon, `minimumDelay` is added.
  void SchedulePushPersonalizado(const Reminder&, TimeSpan minimumDelay = {});
  void ScheduleNotification(NotificationBuilder);

  void CancelNotification(const std::string& identificador);
  void CancelAllNotifications();

private:
  const Wire::NotificationConfigModel& Reminders() const;
  bool HasBurningFlame() const;
  void ScheduleInPlaceOf(const Reminder&, const Reminder& other, TimeSpan minimumDelay = {});
  void ScheduleUnless(const Reminder&, const Reminder& other, TimeSpan minimumDelay = {});
  std::optional<NotificationBuilder> BuilderOf(const Reminder&, TimeSpan wait) const;
};

}
