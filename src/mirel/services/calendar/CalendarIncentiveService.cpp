/*
 * Limits how often the calendar modal appears by comparing a stored count of views with the
 * configuration. LoadCalendarIncentive has to run first, because the other methods read through
 * incentive_.
 */
#include "mirel/services/calendar/CalendarIncentiveService.h"

#include "mirel/services/config/ConfigService.h"
#include "pelto/database/SaveLater.h"

namespace Mirel::Calendar {

void CalendarIncentiveService::LoadCalendarIncentive() {
  if (!incentive_) incentive_ = FirstOrNewLater<CalendarIncentive>(Utils.Database);
}

bool CalendarIncentiveService::CanShowModal() const {
  const auto& config = GetService<Config::ConfigService>().Config().Global.CalendarIncentiveModal;
  // With TimesToShow at 3, the counts 0 to 2 allow the modal.
  return config.Enabled && incentive_->Views < config.TimesToShow;
}

void CalendarIncentiveService::CountView() {
  ++incentive_->Views;
  SaveLater(Utils.Database, incentive_);
}

}
