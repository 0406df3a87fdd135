/*
 * Checks that likes leave the list by age, measured against the present, or when removed by hand.
 */
#include "mirel/services/social/PlayerLikeList.h"

#include <gtest/gtest.h>

#include "platform/time/WallClock.h"

namespace Mirel::Social {

TEST(PlayerLikeList, ForgetsLikesAfterTwoWeeks) {
  auto now = WallClock::Now();
  Guid young = Guid::Random(), old = Guid::Random(), fromTheFuture = Guid::Random();
  PlayerLikeList likes;
  // Just short of fifteen days still stays; the full fifteen go.
  likes.Add(young, now - TimeSpan::FromHours(14 * 24 + 23));
  likes.Add(old, now - TimeSpan::FromDays(15));
  likes.Add(fromTheFuture, now + TimeSpan::FromDays(20));

  EXPECT_TRUE(likes.ClearOldPosts());
  // The result tells whether anything was dropped, so a second pass has to say no.
  EXPECT_FALSE(likes.ClearOldPosts());
  EXPECT_TRUE(likes.Contains(young) && likes.Contains(fromTheFuture));
  EXPECT_FALSE(likes.Contains(old));

  likes.Remove(young);
  EXPECT_FALSE(likes.Contains(young));
}

}
