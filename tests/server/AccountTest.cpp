/*
 * Follows an account through the calls of a real server: registering, logging in, being recovered
 * by a token or a sign-in code, and being erased. Each test starts its own PuzzleServer on the
 * fixture's Settings, so servers that run one after the other in a test share a folder and what is
 * stored there. A guest registers first and then carries the token it was given in its later
 * calls. Some tests end by reading the folder itself, to see what is left on the disk.
 */
#include "server/account/Players.h"
#include "tests/LoggedExceptions.h"
#include "tests/server/Guest.h"
#include "wire/Login.h"

namespace Server {

using Wire::MirelApiEndpoint;

struct Account : WithServer {
  Guest NewPlayer(const PuzzleServer& server) {
    Guest guest(server);
    // The guest has no token yet, so this call goes without one; from here on Ask adds the
    // received token to the fields of each call.
    guest.Token = guest.Ask<Wire::PlayerRegisterModel>(MirelApiEndpoint.PlayerRegister).Token;
    return guest;
  }

  // Midnight at -03:00 is 03:00 UTC, yet the calendar is expected to name this day
  // 2026-12-26T00:00:00Z: the player's own day counts, not the moment.
  Json Today = {{"dataDoPlayer", "2026-12-26T00:00:00-03:00"}};
};

TEST_F(Account, IsThereTheNextTime) {
  // Declared outside the block because they must outlive the first server, which is destroyed at
  // the closing brace, before the second one opens the same folder.
  std::optional<Guid> token, id;
  {
    PuzzleServer server(Settings);
    ASSERT_TRUE(server.Start());
    auto player = NewPlayer(server);
    token = player.Token;
    id = player.Ask<Wire::PlayerLoginModel>(MirelApiEndpoint.PlayerLogin, Today).Id;
    player.Ask<Wire::ConsentModel>(MirelApiEndpoint.AcceptConsent);
    // 11 is completed twice on purpose; the list that is read back after the restart must hold it
    // once.
    for (auto tutorial : {"11", "40", "11"}) player.Ask("onboarding/complete", {{"onboardingValue", tutorial}});
  }
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  Guest player(server);
  // This is a new Guest that knows nothing but the old token, so whatever the second server tells
  // of the player must come from the folder.
  player.Token = token;
  auto login = player.Ask<Wire::PlayerLoginModel>(MirelApiEndpoint.PlayerLogin, Today);
  EXPECT_EQ(login.Id, id);
  EXPECT_EQ(login.Config.OnboardingStatus.Completed, std::vector({11, 40, 19})) << "19 marks a new player";
  EXPECT_FALSE(player.Ask<Wire::ConsentModel>(MirelApiEndpoint.ConsentGet).Show);
}

TEST_F(Account, TellsAtTheLoginAllThatTheGameNeeds) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  auto player = NewPlayer(server);
  auto login = player.Ask<Wire::PlayerLoginModel>(MirelApiEndpoint.PlayerLogin, Today);

  // December has 31 days, and index 25 is the 26th, the day that was sent.
  ASSERT_EQ(login.Calendar.Days.size(), 31);
  EXPECT_EQ(login.Calendar.Days[25].Date.ToString(), "2026-12-26T00:00:00Z");
  EXPECT_EQ(login.Calendar.Days[25].GameModes.size(), login.Config.Puzzle.PuzzleDisplayOrder.Order.size());
  EXPECT_EQ(login.PlayerLevel.Level, 1);
  EXPECT_GT(login.PlayerCarteira.ValorConsolidado, 0);

  const auto& reminders = login.Config.Notification;
  // at throws on an empty list, so a missing channel fails the test instead of reading past the
  // end.
  EXPECT_EQ(reminders.Channels.at(0).Id, reminders.PiggyBankFull.Channel.ToString());
  EXPECT_FALSE(reminders.PiggyBankFull.Title1.empty());

  auto consent = player.Ask<Wire::ConsentModel>(MirelApiEndpoint.ConsentGet);
  // Get checks that each address begins with the server's own Url. A page that doesn't come with
  // status 200 turns into an empty text here and fails as well.
  for (const auto& page : {consent.ConsentUrl, consent.ConsentUrlUpdate, consent.PrivacyPolicyUrl,
                           consent.TermsOfServiceUrl, login.Config.Env.FaqUrl, login.Config.Env.ManageDataUrl,
                           login.Config.Global.ModalGrupoFacebook.UrlDoGrupo, login.Config.Ads.ConversionSchemaUrl})
    EXPECT_FALSE(player.Get(page).value_or("").empty()) << page;
}

TEST_F(Account, CanBeFoundAgain) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  Guest device(server);
  // Passing the path alone picks the Ask that returns the whole envelope. The other one would fail
  // the test when there is no record to convert.
  auto recover = [&](Json by) { return device.Ask(MirelApiEndpoint.PlayerRecovery.Uri, std::move(by)); };

  auto anna =
      device.Ask<Wire::PlayerRegisterModel>(MirelApiEndpoint.PlayerRegister, {{"gpgAuthCode", "stub:google:anna"}});
  auto token = anna.Token.ToString(), id = anna.Id.ToString();
  EXPECT_EQ(recover({{"recoveryToken", token}})["Record"]["Token"], token);
  EXPECT_EQ(recover({{"gpgAuthCode", "stub:google:anna"}})["Record"]["Id"], id);

  // An unknown token and a code without the stub's prefix are no errors: the answer is Ok with a
  // null Record.
  for (Json unknown : {Json{{"recoveryToken", Guid::Random().ToString()}}, Json{{"gpgAuthCode", "anna"}}}) {
    auto answer = recover(unknown);
    EXPECT_TRUE(answer["Ok"] == true && answer["Record"].is_null()) << answer;
  }
}

// The game in a folder whose token is forgotten erases all that it has.
TEST_F(Account, ForgetsNoToken) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  Json anna{{"gpgAuthCode", "stub:google:anna"}};
  std::vector<Guest> devices(20, Guest(server));
  for (auto& device : devices) {
    // The first device registers with the code, and the other nineteen recover the account by the
    // same code.
    auto call = &device == &devices.front() ? MirelApiEndpoint.PlayerRegister : MirelApiEndpoint.PlayerRecovery;
    device.Token = device.Ask<Wire::PlayerRegisterModel>(call, anna).Token;
  }
  // The logins wait until all twenty tokens are given out. A token that was replaced by a later
  // recovery would fail here.
  for (auto& device : devices) EXPECT_EQ(device.Ask("player/login", Today)["Ok"], true);
}

TEST_F(Account, IsGoneWhenErased) {
  {
    PuzzleServer server(Settings);
    ASSERT_TRUE(server.Start());
    auto player = NewPlayer(server);
    // The event's name doubles as a marker, which is searched for in the files once the account is
    // erased.
    Json events{
        {"eventos", {{{"Name", "app_open"}, {"Date", "2026-12-26T10:00:00Z"}, {"Parameters", {{"from", nullptr}}}}}}};
    EXPECT_EQ(player.Ask("analytics/track", events)["Ok"], true);
    EXPECT_EQ(server.CountAccounts(), 1);
    EXPECT_EQ(player.Ask("player/erasedata")["Ok"], true);
    // The guest still sends its token, but the account behind it is gone.
    EXPECT_EQ(player.Ask("player/login", Today)["Status"], int(ApiResponseStatus::AuthenticationError));
    EXPECT_EQ(server.CountAccounts(), 0);
  }
  // The raw bytes are searched after the server is destroyed, so a record that is deleted but
  // lingers in an unused part of a file fails too.
  for (const auto& file : std::filesystem::directory_iterator(Folder.Path))
    EXPECT_FALSE(ReadWholeFile(file)->contains("app_open")) << file;
}

// Whoever reads the files can't play in another's name.
TEST_F(Account, KeepsItsTokenFromTheDisk) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  auto token = NewPlayer(server).Token->ToString();

  // The server is still running, so files that exist only while it works would be looked at too.
  for (const auto& file : std::filesystem::directory_iterator(Folder.Path)) {
    EXPECT_FALSE(ReadWholeFile(file)->contains(token)) << file;
    // The owner may read and write; group and others may do nothing.
    EXPECT_EQ(file.status().permissions(), std::filesystem::perms(0600)) << file;
  }
}

TEST_F(Account, TwentyPlayersComeAtOnce) {
  PuzzleServer server(Settings);
  ASSERT_TRUE(server.Start());
  std::array<Guid, 20> ids;
  {
    // A jthread joins in its destructor, so the end of this block waits for all twenty players
    // before ids is read.
    std::vector<std::jthread> players;
    // The lambda's reference binds to the array's element, not to the loop variable. Each thread
    // therefore writes to a slot of its own and needs no lock.
    for (auto& id : ids)
      players.emplace_back([&] {
        auto player = NewPlayer(server);
        for (int day = 0; day < 2; ++day)
          id = player.Ask<Wire::PlayerLoginModel>(MirelApiEndpoint.PlayerLogin, Today).Id;
      });
  }
  // A set drops duplicates, so 20 ids remain only if no two players got the same one.
  EXPECT_EQ(std::set(ids.begin(), ids.end()).size(), ids.size());
}

}
