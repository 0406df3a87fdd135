#include "mirel/services/review/ReviewService.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/session/ApplicationService.h"
#include "pelto/database/Single.h"
#include "pelto/plugins/ReviewManager.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Review {

void ReviewService::LoadReviewInfo() { review_ = FirstOrNew<ReviewInfo>(Documents()); }

bool ReviewService::CanShowReviewSceneOnLevelUp(int playerLevel) {
  if (!review_->CanShowRateUsModalOnLevelUp(RateUsConfig(), playerLevel)) return false;
  Save(Documents(), review_);
  return true;
}

void ReviewService::ShowAppReviewRequest() {
  review_->SetReviewRequested(RateUsConfig());
  Save(Documents(), review_);
}

void ReviewService::ShowInAppNativeReview() {
  review_->SetReviewShown(RateUsConfig());
  Save(Documents(), review_);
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
