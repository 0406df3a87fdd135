#pragma once
#include "mirel/services/review/ReviewInfo.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Review {

// Asks players who like the game to rate it in the store, and the others to write what they don't like.
class ReviewService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadReviewInfo();
  bool CanShowReviewSceneOnLevelUp(int playerLevel);  // after returning true, it returns false for the next few levels
  void ShowAppReviewRequest();                        // also stores that the player was asked
  void ShowInAppNativeReview();

  Task<ServiceResponse<>> SendFeedback(std::string feedback);

  const Wire::GlobalConfigRateUsModel& RateUsConfig() const;

private:
  std::shared_ptr<ReviewInfo> review_;
};

}
