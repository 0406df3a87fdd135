/*
 * Checks that a newsletter request that failed for want of a token is not kept as the final
 * answer: after registering, the same service asks again and succeeds.
 */
#include "mirel/services/news/NewsletterService.h"

#include "tests/mirel/Online.h"

namespace Mirel::News {

struct NewsletterServiceTest : Online {
  NewsletterService& Service = World.Add<NewsletterService>();
};

TEST_F(NewsletterServiceTest, AsksAgainAfterARequestThatRaisedAnError) {
  Service.StartRequestNewsletter();  // a call without a token raises one
  EXPECT_FALSE(World.Wait(Service.HasRecentNews()));
  EXPECT_TRUE(World.Wait(Service.GetNewsletter()).Fail());

  Register();
  EXPECT_TRUE(World.Wait(Service.GetNewsletter()).Ok());
}

}
