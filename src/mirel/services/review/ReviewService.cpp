/*
 * Keeps one stored record of whether the player was asked to rate the game and updates it around
 * the ways of asking. LoadReviewInfo has to run first, since the other review methods use the
 * record without a check. They pass the current configuration to the record's own methods, which
 * decide what changes.
 */
#include "mirel/services/review/ReviewService.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/session/ApplicationService.h"
#include "pelto/database/SaveLater.h"
#include "pelto/plugins/ReviewManager.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Review {

void ReviewService::LoadReviewInfo() { review_ = FirstOrNewLater<ReviewInfo>(Utils.Database); }

bool ReviewService::CanShowReviewSceneOnLevelUp(int playerLevel) {
  if (!review_->CanShowRateUsModalOnLevelUp(RateUsConfig(), playerLevel)) return false;
  // A true answer has put the level into the record, so it must be saved or the same question
  // could return in the next run.
  SaveLater(Utils.Database, review_);
  return true;
}

void ReviewService::ShowAppReviewRequest() {
  review_->SetReviewRequested(RateUsConfig());
  SaveLater(Utils.Database, review_);
}

void ReviewService::ShowInAppNativeReview() {
  review_->SetReviewShown(RateUsConfig());
  SaveLater(Utils.Database, review_);
  // The save is asked for before the store or the dialog opens, and neither is waited for.
  if (review_->OldUser)
    GetService<ApplicationService>().OpenUrl(Settings().StoreUrl);
  else
    GetPluginManager<ReviewManager>()->ShowDialog().Detach();
}

Task<ServiceResponse<>> ReviewService::SendFeedback(std::string feedback) {
  HttpData data{{"feedback", feedback}};
  co_return co_await Api().Post(Wire::MirelApiEndpoint.RateUsFeedback, data);
}

const Wire::GlobalConfigRateUsModel& ReviewService::RateUsConfig() const {
  return GetService<Config::ConfigService>().Config().Global.RateUs;
}

}
