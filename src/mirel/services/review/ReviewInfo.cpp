/*
 * Decides at which levels to ask for a rating, and records what was asked and shown.
 */
#include "mirel/services/review/ReviewInfo.h"

#include "wire/config/GlobalConfig.h"

namespace Mirel::Review {

bool ReviewInfo::CanShowRateUsModalOnLevelUp(const Wire::GlobalConfigRateUsModel& config, int playerLevel) {
  // After a request at level 10 with an interval of 5, the next is due at 15.
  int dueAt = RateUsRequestedOnce ? LastLevelShowed + config.LevelInterval : config.FirstLevelToShow;
  if (!config.Enabled || playerLevel < dueAt) return false;

  // A true answer moves the stored level, so ask only when ready to show.
  LastLevelShowed = playerLevel;
  return true;
}

void ReviewInfo::SetReviewRequested(const Wire::GlobalConfigRateUsModel& config) {
  if (config.Enabled) RateUsRequestedOnce = true;
}

void ReviewInfo::SetReviewShown(const Wire::GlobalConfigRateUsModel& config) {
  if (config.Enabled) RateUsShown = true;
}

}
