/*
 * Counts streak growth and declined invitations, and decides from the configured rules whether the
 * next invitation is due. OnStreakUpdate raises the streak counter; OnModalShown resets it and
 * raises the iteration, which moves the player from the rule for the first invitation to the one
 * for repeats. Each change is handed to SaveLater.
 */
#include "mirel/services/account/SaveProgressIncentiveService.h"

#include "mirel/services/account/SocialService.h"
#include "mirel/services/config/ConfigService.h"
#include "pelto/database/SaveLater.h"

namespace Mirel::Account {

bool SaveProgressIncentiveService::ShouldShowModal() {
  auto& rules = Rules();
  if (!rules.Enabled || GetService<SocialService>().IsConnectedToAnyOtherThanFacebook()) return false;

  auto& data = Data();
  // The first invitation depends on the streak alone; the recurrence settings and the player's
  // refusal count only afterwards.
  if (data.CurrentShowIteration == 0) return data.CurrentStreak >= rules.StreakChama;
  bool canStillShow = !data.DontAskCheck && data.CurrentShowIteration < rules.ClosesToStopShowing;
  // With ClosesToStopShowing = 3 and ModalRecurrenceDays = 5, a player who has declined once or
  // twice is invited again when the counter reaches 5. After the third time no more invitations
  // come.
  return rules.RecurrenceEnabled && canStillShow && data.CurrentStreak >= rules.ModalRecurrenceDays;
}

bool SaveProgressIncentiveService::ShouldShowDontAsk() {
  return Data().CurrentShowIteration >= Rules().ClosesToShowHideButton;
}

void SaveProgressIncentiveService::OnStreakUpdate() {
  Data().CurrentStreak++;
  SaveLater(Utils.Database, data_);
}

void SaveProgressIncentiveService::OnModalShown(bool dontAsk) {
  auto& data = Data();
  if (dontAsk) data.DontAskCheck = true;
  data.TotalAmountShown++;
  data.CurrentShowIteration++;
  data.CurrentStreak = 0;
  SaveLater(Utils.Database, data_);
}

void SaveProgressIncentiveService::DebugSetValues(int showIteration, int streak, bool dontAsk) {
  auto& data = Data();
  data.CurrentShowIteration = showIteration;
  data.CurrentStreak = streak;
  data.DontAskCheck = dontAsk;
  SaveLater(Utils.Database, data_);
}

SaveProgressIncentiveData& SaveProgressIncentiveService::Data() {
  // Loaded at first use and then kept, so the references given out stay valid as long as the
  // service lives.
  if (!data_) data_ = FirstOrNewLater<SaveProgressIncentiveData>(Utils.Database);
  return *data_;
}

const Wire::SaveProgressModalModel& SaveProgressIncentiveService::Rules() const {
  if (DebugConfig) return *DebugConfig;
  return GetService<Config::ConfigService>().Config().Home.SaveProgressModal;
}

}
