/*
 * Checks the connection against the test server, first by single requests and then by the repeated
 * checking that goes on with the frames. The support code shows which status a check saw, and
 * HasInternet keeps the latest verdict.
 */
#include "pelto/internet/InternetService.h"

#include "tests/mirel/Online.h"

namespace Mirel {

struct InternetTest : Online {
  InternetService& Internet = World.Add<InternetService>();

  auto Check() { return World.Wait(Internet.CheckInternet()).SupportCode.Code(); }
};

TEST_F(InternetTest, IsThereWhenTheServerSaysNothingAsAgreed) {
  EXPECT_TRUE(Internet.HasInternet());
  EXPECT_EQ(Check(), "8001-204-0-1");
  EXPECT_TRUE(Internet.HasInternet());

  // Any answer is not enough: 200 proves a server is there, yet counts as offline because 204 was
  // agreed.
  Server.Faults.Add([](auto& answer) { answer.Status = 200; }, "generate_204");
  EXPECT_EQ(Check(), "8001-200-0-1");
  EXPECT_FALSE(Internet.HasInternet());

  Server.Stop();
  // With no answer there is no status, so its place in the code stays empty.
  EXPECT_EQ(Check(), "8001--0-0");
  EXPECT_FALSE(Internet.HasInternet());
}

TEST_F(InternetTest, IsFoundAgainByItself) {
  auto until = [&](bool there) {
    while (Internet.HasInternet() != there) World.Running.Frame(0.1f);
  };
  Server.Stop();
  Internet.StartChecking();
  until(false);
  ASSERT_TRUE(Server.Start());
  until(true);
  Server.Stop();
  until(false);
  Internet.TakeDown();
  ASSERT_TRUE(Server.Start());
  // Forty seconds of game time with the server back up, so checking that still went on would have
  // had time to notice.
  for (int i = 0; i < 400; i++) World.Running.Frame(0.1f);
  EXPECT_FALSE(Internet.HasInternet());  // nobody looks any more
}

}
