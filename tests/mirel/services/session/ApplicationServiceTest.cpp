/*
 * Feeds an ApplicationService with made-up server answers and with stored data, and compares what
 * it asks of its handler. The handler writes each request it notes to one list, so order counts as
 * well as content. In the first test nobody calls the service: an ordinary API call brings the
 * answer in, and the service reacts to its status and message. The second test calls it directly
 * to wipe the data that other services have written.
 */
#include "mirel/services/session/ApplicationService.h"

#include "mirel/services/account/SocialService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "pelto/cache/FileCacheService.h"
#include "tests/mirel/Online.h"
#include "wire/api/DovraApiEndpoint.h"

namespace Mirel {

namespace {

// Notes what the application is asked to do.
struct Application final : IBaseApplicationServiceHandler {
  void ResetApp() override { Asked.push_back("reset"); }
  void OpenUrl(const std::string& url) override { Asked.push_back(url); }
  void OnMessageReceived(const std::string& message) override { Asked.push_back(message); }
  void OnNeedToUpdateApp() override { Asked.push_back("update"); }
  void AppInMaintenance() override { Asked.push_back("maintenance"); }
  void InvalidPlayer() override { Asked.push_back("invalid"); }
  // Pausing plays no part in these tests, so this call and the three after it leave no trace in
  // the list.
  void RegisterPauseListener(IPauseListener&) override {}
  void UnRegisterPauseListener(IPauseListener&) override {}
  std::shared_ptr<SkipPauseKey> SkipPause(std::source_location) override { return nullptr; }
  void SkipPauseOnce(std::source_location) override {}

  std::vector<std::string> Asked;
};

}

struct ApplicationServiceTest : Online {
  Application Handler;
  // Members are built in the order they are declared, so Handler has to stand before the service
  // that is given it.
  ApplicationService& Service = World.Add<ApplicationService>(Handler);
};

TEST_F(ApplicationServiceTest, HearsWhatTheServerSaysToTheWholeGame) {
  struct {
    bool ok;
    int status;
    const char* message;
    std::vector<std::string> asked;
  } cases[] = {
      {true, 5, "", {}},
      {true, 0, "Hello", {"Hello"}},
      {false, 1, " ", {}},
      {false, 4, "", {}},
      {false, 2, "", {"invalid"}},
      {false, 2, "", {"invalid"}},
      {false, 3, "Back at noon", {"Back at noon", "maintenance"}},
      {false, 3, "", {}},
      {false, 5, "", {}},  // one notice is enough
  };
  // All cases run on one service, so their order matters: an invalid player is reported both
  // times, but after the first maintenance notice the second status 3 stays silent.
  for (const auto& [ok, status, message, asked] : cases) {
    // Doubled braces are fmt's way to write a single one; the second case sends
    // {"Ok":true,"Status":0,"Msg":"Hello"}.
    Server.Faults.Add(
        [=](auto& answer) { answer.Body = fmt::format(R"({{"Ok":{},"Status":{},"Msg":"{}"}})", ok, status, message); });
    (void)World.Wait(Api().Post(Wire::DovraApiEndpoint.CountryList, {}, WithToken::No));
    // The exchange empties the list while reading it, so no case sees the calls of the one before.
    EXPECT_EQ(std::exchange(Handler.Asked, {}), asked) << status << message;
  }
}

TEST_F(ApplicationServiceTest, ForgetsThePlayer) {
  World.Add<Account::SocialService>();
  World.Add<Notifications::NotificationService>();
  World.Add<FileCacheService>();
  World.Add<Config::ConfigService>().LoadLocalGameConfig();
  auto documents = World.Folder / "data/pelto/dm";
  // Makes sure there is something to delete, or the check after the wipe would prove nothing.
  // is_empty throws for a missing path, so the folder itself has to outlive the wipe.
  EXPECT_FALSE(std::filesystem::is_empty(documents));

  Service.ClearAllData(false);
  EXPECT_TRUE(std::filesystem::is_empty(documents));
  EXPECT_TRUE(Handler.Asked.empty());
  // The flag only adds the reset: the call with false has already emptied the folder without
  // telling the handler.
  Service.ClearAllData(true);
  EXPECT_EQ(Handler.Asked, std::vector<std::string>{"reset"});
}

TEST_F(ApplicationServiceTest, NamesItsVersion) { EXPECT_EQ(Service.GetVersionAndBuildNumber(), "v1.4.0 (7)"); }

}
