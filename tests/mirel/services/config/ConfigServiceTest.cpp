/*
 * Tests that a fetched config survives a failed request and that the player's own switches outlast
 * a restart.
 */
#include "mirel/services/config/ConfigService.h"

#include "tests/mirel/Online.h"

namespace Mirel::Config {

struct ConfigTest : Online {
  ConfigService& Configs = World.Add<ConfigService>();
};

TEST_F(ConfigTest, AFailureKeepsWhatIsThere) {
  Register();
  EXPECT_TRUE(World.Wait(Configs.RequestConfig()).Ok());
  auto faq = Configs.Config().Env.FaqUrl;
  EXPECT_FALSE(faq.empty());

  // The answer arrives but can't be used, so the earlier config must stay in place as a whole.
  Server.Faults.Add(Server::WrongType);
  EXPECT_EQ(World.Wait(Configs.RequestConfig()).SupportCode.Code(), "1014-200-1-1");
  EXPECT_EQ(Configs.Config().Env.FaqUrl, faq);
}

TEST_F(ConfigTest, SwitchesStayAsThePlayerLeavesThem) {
  Configs.LoadLocalGameConfig();
  EXPECT_TRUE(Configs.LocalGameConfig().CrosswordsAutoCheckOn);
  Configs.UpdateCrosswordAutoCheckLocalConfig(false);

  // A second service stands for the next run. It sees the changed switch, and the one not touched
  // keeps its default.
  auto& next = World.Add<ConfigService>();
  next.LoadLocalGameConfig();
  EXPECT_FALSE(next.LocalGameConfig().CrosswordsAutoCheckOn);
  EXPECT_TRUE(next.LocalGameConfig().CryptogramAutoFillOn);
}

}
