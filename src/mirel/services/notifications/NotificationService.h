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

// Reminds the player of the puzzles. The configuration says what each reminder says, and at what time of day.
class NotificationService : public BaseService, public IBootable, public IShutdownListener {
public:
  using BaseService::BaseService;
  using Reminder = Wire::NotificationConfigElementMirelConfig;

  Task<> TryAuthorize();     // before anything is scheduled
  void LoadNotifications();  // begins the schedule anew
  void Shutdown() override;

  std::string GetAuthorizationStatus() const;  // "Authorized", "Denied", "NotRequested" or "Other"
  bool RemindersOn() const;
  void SetRemindersOn(bool);  // while they are off they are scheduled, but not shown

  // For a dialog of the game that explains the system's question.
  bool CanShowRequest() const;   // the system hasn't asked yet
  bool CanShowTutorial() const;  // the answer was no, and the game hasn't explained itself
  std::shared_ptr<NotificationRequestAuthorization> GetNotificationRequestAuthorization() const;
  void UpdateNotificationRequestAuthorization();  // the game has explained itself

  void OnPuzzleComplete(const BasePuzzle&);
  void TryScheduleFullPiggyBank();
  // At the reminder's next time of day, up to 15 minutes early; if that is within the delay, the delay is added.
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
