/*
 * Checks which notifications get scheduled, when the player may be asked about them, and how their
 * texts are filled in. Each test changes the login's configuration or the player's data, then has
 * the service load and reads the waiting times back from the notification center. The clock stands
 * still, which makes those times exact.
 */
#include "mirel/services/notifications/NotificationService.h"

#include "mirel/services/coins/PiggyBankService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/notifications/BackendNotificationService.h"
#include "mirel/services/notifications/NotificationBodyBuilderService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "pelto/plugins/NotificationManager.h"
#include "tests/mirel/SignedIn.h"

namespace Mirel::Notifications {

// It is 18:50, and none of the server's reminders is switched on.
struct NotificationServiceTest : SignedIn {
  NotificationServiceTest() {
    WallClock::StopAt((Today + TimeSpan(18, 50, 0)).ToUtc());
    World.Add<BackendNotificationService>();
    World.Add<Flame::FlameService>();
    // Otherwise these would turn up among the waits that the tests compare.
    for (auto* reminder : {&Config.ChurnAnonimoD0, &Config.ChurnAnonimoD2, &Config.ChurnAnonimoD6})
      reminder->Enabled = false;
  }
  // The stopped clock is shared and would leak into later tests.
  ~NotificationServiceTest() override { WallClock::FollowSystem(); }

  NotificationService& AddService() {
    auto manager = std::make_shared<NotificationManager>(Files(World.Folder.Path));
    manager->Initialize();
    World.Utils.PluginManagers.Add(manager);
    return World.Add<NotificationService>();
  }

  // In minutes from now.
  std::multiset<int> Load() {
    // The configuration is handed over anew on each load, so a test may edit it between two loads.
    Configs.SetConfig(Login.Config);
    Service.LoadNotifications();
    std::multiset<int> waits;
    for (const auto& [id, notification] : NotificationCenter::Current().Scheduled())
      waits.insert(int((notification.FireTime - WallClock::UtcNow()).TotalMinutes()));
    return waits;
  }

  Wire::NotificationConfigModel& Config = Login.Config.Notification;
  // Members are set up in this order and before the constructor's body, so the notification
  // manager is in place before the service is added.
  NotificationService& Service = AddService();
  NotificationBodyBuilderService& Bodies = World.Add<NotificationBodyBuilderService>();
  Puzzle::PlayerStatistics& Statistics = World.Add<Puzzle::GameStatisticsService>().CurrentStatistics;
  Coins::PiggyBankService& Bank = World.Add<Coins::PiggyBankService>();
};

TEST_F(NotificationServiceTest, TheServersOwnNotificationsReplaceThoseOfTheLastStart) {
  // The fields go by position; the 2 is the number of occurrences, which FixedTime lowers to 1
  // below.
  auto every = [&](TimeSpan time, Wire::NotificationTrigger trigger) {
    return Wire::NotificationBuilderModel{Guid(), "news", true, Config.Channels[0].Id, trigger, time, 2,
                                          "Hi",   "",     "{}"};
  };
  Config.Timebombs = {every({2, 0, 0}, Wire::NotificationTrigger::Timebomb)};
  Config.FixedTime = {every({18, 50, 0}, Wire::NotificationTrigger::FixedTime)};
  Config.FixedTime[0].Ocorrencias = 1;
  // Two hours, twice, gives 120 and 240 minutes. 18:50 is the present moment, so the fixed time
  // falls on tomorrow, 1440 minutes away.
  EXPECT_EQ(Load(), (std::multiset{120, 240, 1440}));

  Config.Timebombs[0].Channel = "unknown";
  Config.FixedTime[0].Data = "[]";
  // An unknown channel and data that is no object each rule out their notification, and those of
  // the load before are gone too.
  EXPECT_TRUE(Load().empty());
}

TEST_F(NotificationServiceTest, AFullPiggyBankIsToldUnlessItsReminderIsBroken) {
  Config.PiggyBankFull.TimeToTrigger = {19, 0, 0};
  EXPECT_TRUE(Load().empty());
  Bank.SetPiggyBank({.Coins = 50, .Size = 50});
  // From 18:50 to 19:00.
  EXPECT_EQ(Load(), std::multiset{10});

  // The same channel listed twice is enough to leave nothing scheduled, even with a full bank.
  Config.Channels.push_back(Config.Channels[0]);
  EXPECT_TRUE(Load().empty());
  Config.Channels.pop_back();
  // All three bodies are replaced, so no usable wording is left.
  Config.PiggyBankFull.Body1 = Config.PiggyBankFull.Body2 = Config.PiggyBankFull.Body3 = "Game_Mode_Mais_Jogado";
  EXPECT_TRUE(Load().empty());
}

TEST_F(NotificationServiceTest, TheGameExplainsItselfOnceToWhoSaidNo) {
  EXPECT_TRUE(Service.CanShowRequest());
  EXPECT_FALSE(Service.CanShowTutorial());
  // Refusing ends the request and opens the tutorial, which the authorization update then closes
  // for good here.
  Service.SetRemindersOn(false);
  EXPECT_FALSE(Service.CanShowRequest());
  EXPECT_TRUE(Service.CanShowTutorial());
  Service.UpdateNotificationRequestAuthorization();
  EXPECT_FALSE(Service.CanShowTutorial());
}

TEST_F(NotificationServiceTest, BodiesSpeakOfThePlayer) {
  // The two games hold different numbers: a 1 in the text can come from Sudoku, the most played,
  // and a 4 from Tangle.
  auto& often = *Statistics.GetGameStatistic(Wire::PuzzleType::Sudoku);
  often.GamesPlayed = 9;
  often.BestWinSequence = 1;
  auto& best = *Statistics.GetGameStatistic(Wire::PuzzleType::Tangle);
  best.GamesPlayed = best.BestWinSequence = 4;

  std::pair<const char*, const char*> cases[] = {
      {"dias_chama_acesa dias_txt", "0 push_notifications_days"},
      {"sequencia_atual_vitorias vitorias_seguidas_txt", "1 push_notifications_straight_victory"},
      {"numero_de_vitorias vitorias_txt, numero_de_vitorias", "4 push_notifications_victories, 4"},
      {"DIAS_TXT", "DIAS_TXT"},
  };
  // Words are replaced by the names of their keys, so the result shows which form was chosen: 1
  // takes the singular, 0 and 4 the plural. The translator is shared and must be put back.
  auto translate = std::exchange(Words::Translate, [](TextKey key) { return NameOf(key); });
  for (auto [body, filled] : cases) EXPECT_EQ(Bodies.BuildNotificationBody(body), filled);
  Words::Translate = translate;
}

}
