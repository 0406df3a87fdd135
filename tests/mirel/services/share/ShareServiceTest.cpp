/*
 * Checks that sharing sends one message with a link, or nothing at all. The fixture is itself the
 * url handler of the mail sender, so a shared text ends up as a url in Messages, while Shared
 * counts the callbacks. WithTemplate has to run first, as it adds the plugin, the config and the
 * locale along with the service.
 */
#include "mirel/services/share/ShareService.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/locale/LocaleService.h"
#include "platform/data/Encoding.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Mirel::Share {

struct ShareTest : testing::Test, IExternalUrlHandler {
  ShareService& WithTemplate(std::string id) {
    World.Utils.PluginManagers.Add(std::make_shared<AppsFlyerManager>("https://mirel.example/get"));
    World.Utils.EmailSender->SetExternalUrlHandler(this);
    World.Add<Config::ConfigService>().SetConfig({.AppsFlyer = {.Id = std::move(id)}});
    World.Add<Locale::LocaleService>().CreateOfflineLocale();
    return World.Add<ShareService>();
  }
  void OpenUrl(const std::string& url) override { Messages.push_back(url); }

  ServiceWorld World;
  std::vector<std::string> Messages;
  int Shared = 0;
};

TEST_F(ShareTest, TwoQuickTapsShareOneMessageWithItsLink) {
  auto& service = WithTemplate("mirel");
  // Started but not yet awaited, so the second share arrives while this one is still under way and
  // is dropped.
  auto first = service.ShareProfileGameplay("Solved!", [&] { ++Shared; }, Wire::PuzzleType::Sudoku);
  World.Wait(service.ShareProfileFlame("Alight!", [&] { ++Shared; }));
  World.Wait(first);

  EXPECT_EQ(Shared, 1);
  ASSERT_EQ(Messages.size(), 1u);
  // The text travels inside a url, so it is percent-encoded, with the link on a line below the
  // message.
  EXPECT_TRUE(Messages[0].ends_with(PercentEncode("Solved!\nhttps://mirel.example/get")));
  EXPECT_EQ(std::ranges::count(Attribution::Current().Links.back(), LinkParameters::value_type("gm", "8")), 1);
}

TEST_F(ShareTest, WithoutALinkNothingIsShared) {
  // The link is a condition for the whole share: without it neither the mail nor the callback
  // happens.
  World.Wait(WithTemplate("").ShareProfileFlame("Alight!", [&] { ++Shared; }));
  EXPECT_EQ(Shared, 0);
  EXPECT_TRUE(Messages.empty());
}

}
