#pragma once
#include "mirel/services/review/ReviewInfo.h"
#include "pelto/boot/IBootable.h"
#include "pelto/database/Single.h"
#include "pelto/service/BaseService.h"

namespace Mirel::Review {

// Asks players who like the game to say so.
class ReviewService : public BaseService, public IBootable {
public:
  using BaseService::BaseService;

  void LoadReviewInfo() { Review = FirstOrNew<ReviewInfo>(Documents()); }
  bool CanShowReviewSceneOnLevelUp(int /*level*/) { return false; }  // this device has no store to review in

private:
  std::shared_ptr<ReviewInfo> Review;
};

}
