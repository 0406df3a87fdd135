/*
 * Checks the report about player and device that GetPlayerData writes for a mail. The tests look
 * mostly at which lines appear and in what order, since values such as the time or the device
 * differ from run to run. The fixture adds the services with little or nothing loaded; the tests
 * then supply a request, a locale, a config or linked networks and expect the matching lines to
 * join the report.
 */
#include "mirel/services/share/PlayerData.h"

#include "mirel/services/account/PlayerService.h"
#include "mirel/services/account/SocialService.h"
#include "mirel/services/achievements/ExternalAchievementsService.h"
#include "mirel/services/achievements/ExternalStatisticsGameService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/locale/TextService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "pelto/database/KeychainManager.h"
#include "pelto/plugins/AppleSignInManager.h"
#include "pelto/plugins/NotificationManager.h"
#include "pelto/plugins/PlayGamesManager.h"
#include "platform/device/StandIn.h"
#include "tests/pelto/service/ServiceWorld.h"

namespace Mirel::Share {

struct PlayerDataTest : testing::Test {
  PlayerDataTest() {
    World.Add<Account::PlayerService>();
    World.Add<Account::SocialService>();
    World.Utils.PluginManagers.Add(std::make_shared<NotificationManager>(World.Utils.PersistentDataIO->Now()));
    World.Add<Notifications::NotificationService>();
    World.Add<Levels::PlayerLevelService>();
    World.Add<Account::ExternalAchievementsService>();
    World.Add<Account::ExternalStatisticsGameService>();
    World.Add<Locale::LocaleService>();
    World.Add<Locale::TextService>();
  }

  // Turns the report into its labels, each closed by a bar. A line is cut at its first colon or at
  // the carriage return that getline leaves behind, so "Version: 1\r" gives "Version|" and a blank
  // line gives a lone "|". A value on a line of its own shows up like a label.
  std::string Labels(const PlayerDataRequest& request) const {
    std::istringstream lines(GetPlayerData(World.Utils, request));
    std::string labels;
    for (std::string line; std::getline(lines, line);) labels += line.substr(0, line.find_first_of(":\r")) + "|";
    return labels;
  }

  ServiceWorld World;
  Config::ConfigService& Configs = World.Add<Config::ConfigService>();
  Flame::FlameService& Flames = World.Add<Flame::FlameService>();
};

TEST_F(PlayerDataTest, TellsWhatIsKnown) {
  // The leading bar stands for the blank line that opens the report.
  const std::string build = "|UTC Time|Game|Version|Build Number|Environment|PlayerID|";
  const std::string device =
      "Device Language|Device Country|Country|Device Type|Device Model|Device Manufacturer Model|OS Version|"
      "Push Enabled|";
  // Even an empty request names an origin: the label stands on one line and its value, Unknown, on
  // the next.
  EXPECT_EQ(Labels({}), build + device + "|Origin|Unknown|");

  ServiceResponse<> failed(false, PeltoSupportCode::AppSettings);
  // A failed response puts its two lines after the device data and before the blank line.
  EXPECT_EQ(Labels({.Response = failed}), build + device + "Error Code|Error Description||Origin|Unknown|");

  auto& calls = World.Utils.ApiCaller->Statistics();
  auto all = Labels({.Origin = ContactUsOrigin::ServerError,
                     .InsertEmailTexts = true,
                     .Response = failed,
                     .ApiCallerStatistics = &calls,
                     .Exception = "no disk",
                     .AdditionalData = "Login"});
  // The mail texts appear as their bare keys, and they enclose the report from above and below.
  // What lies between the device data and the call statistics is left open here.
  EXPECT_TRUE(all.starts_with("email_input_hint|||email_do_not_delete_below|" + build)) << all;
  EXPECT_TRUE(
      all.ends_with("Max Duration||Additional Data|Login|Origin|ServerError|Exception||"
                    "email_do_not_delete_above|"))
      << all;

  // From here on there is a locale, a flame and a config that enables it, which brings in the
  // streak lines and the game's own language.
  World.Add<Locale::LocaleService>().CreateOfflineLocale();
  Wire::ConfigModel config;
  config.Chama.Enabled = true;
  Configs.SetConfig(config);
  Flames.SetFlame({}, /*puzzleCompleted=*/false);
  // "Device Language|" is 16 characters long; substr drops it so that Language can be slotted in
  // right behind it. Additional data of only a space and statistics without a failed response add
  // no lines.
  EXPECT_EQ(Labels({.ApiCallerStatistics = &calls, .AdditionalData = " "}),
            build + "Current Streak|Best Streak|Device Language|Language|" + device.substr(16) + "|Origin|Unknown|");
}

TEST_F(PlayerDataTest, TellsHowThePlayerSignsIn) {
  // Decides beforehand how signing in to the games service will end.
  StandIn::Named("games-service")->Planned = Outcome::Ok;
  World.Utils.PluginManagers.Add(std::make_shared<PlayGamesManager>());
  World.Utils.PluginManagers.Add(std::make_shared<AppleSignInManager>());
  World.Utils.PluginManagers.Add(std::make_shared<KeychainManager>());
  auto& networks = World.Add<Account::SocialService>();
  // Having the plugins is not enough; sign-in lines appear only after the networks have been set
  // up.
  EXPECT_FALSE(GetPlayerData(World.Utils, {}).contains("Sign In"));

  EXPECT_TRUE(World.Wait(networks.InitPlayGamesAndApple()).Ok());
  networks.SetLinkedSocialNetworks({.FacebookId = "1"});
  // The lines tell which accounts are linked, not which plugins work: Play Games started well but
  // has no id here, so it reads False. Ending the search with "Push" proves that no further
  // sign-in line follows.
  EXPECT_NE(GetPlayerData(World.Utils, {}).find("Facebook Sign In: True\r\nGoogle Play Sign In: False\r\nPush"),
            std::string::npos);
  // The planned outcome is shared beyond this test and would otherwise carry over to the next one.
  StandIn::ResetAll();
}

TEST(PlayerData, EndsItsLinesAsMailDoes) {
  // A lone \n and a lone \r each become \r\n, while an existing \r\n stays one break: five breaks
  // go in and five come out.
  EXPECT_EQ(FixTextLineBreaks("a\nb\rc\r\n\r\n\n"), "a\r\nb\r\nc\r\n\r\n\r\n");
}

}
