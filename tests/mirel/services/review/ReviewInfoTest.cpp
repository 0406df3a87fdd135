/*
 * Checks at which levels a review is asked for: first at 5, then at 5 + 3 = 8, counted from the
 * last request. An empty configuration never asks here.
 */
#include "mirel/services/review/ReviewInfo.h"

#include "wire/config/GlobalConfig.h"

namespace Mirel::Review {

TEST(ReviewInfo, AsksFromALevelOnAndThenAtIntervals) {
  const Wire::GlobalConfigRateUsModel config{.Enabled = true, .FirstLevelToShow = 5, .LevelInterval = 3};
  ReviewInfo review;
  EXPECT_FALSE(review.CanShowRateUsModalOnLevelUp({}, 5));
  for (auto [level, asks] : {std::pair(4, false), {5, true}, {7, false}, {8, true}, {9, false}}) {
    EXPECT_EQ(review.CanShowRateUsModalOnLevelUp(config, level), asks) << level;
    if (asks) review.SetReviewRequested(config);
  }
}

}
