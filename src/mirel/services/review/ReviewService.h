#pragma once
#include "mirel/services/review/ReviewInfo.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Review {

// Asks players who like the game to say so in the store, and the others to tell us why not.
class ReviewService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadReviewInfo();
  bool CanShowReviewSceneOnLevelUp(int playerLevel);  // a yes is remembered: the next one comes some levels later
  void ShowAppReviewRequest();                        // notes that the player was asked
  void ShowInAppNativeReview();

  Task<ServiceResponse<>> SendFeedback(std::string feedback);

  const Wire::GlobalConfigRateUsModel& RateUsConfig() const;

private:
  std::shared_ptr<ReviewInfo> review_;
};

}
