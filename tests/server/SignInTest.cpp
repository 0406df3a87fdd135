/*
 * Checks how a name at a sign-in network is tied to an account, and what happens when two accounts
 * want the same one. Link either gives the caller the name or returns a Conflict that offers the
 * other game and changes nothing; Accept then logs in with the offered token. An account in which
 * nothing has happened loses its name without a conflict, so the tests first receive coins or
 * begin a puzzle where a game is to be kept. One test works on a database directly, to see older
 * tables brought up to date.
 */
#include "server/account/Players.h"
#include "server/store/Database.h"
#include "tests/server/Guest.h"
#include "wire/Login.h"

namespace Server {

using Wire::MirelApiEndpoint;

struct SignIn : WithServer {
  Guest NewPlayer() {
    Guest guest(Running);
    guest.Token = guest.Ask<Wire::PlayerRegisterModel>(MirelApiEndpoint.PlayerRegister).Token;
    return guest;
  }
  static auto Link(const Guest& player, std::string_view name = "anna") {
    return player.Ask<Wire::PlayerSocialConnectModel>(MirelApiEndpoint.LinkGoogleSignIn,
                                                      {{"gsiToken", fmt::format("stub:gsi:{}", name)}});
  }
  static auto Links(const Guest& player) {
    return player.Ask<Wire::PlayerRefreshModel>(MirelApiEndpoint.PlayerRefresh);
  }
  // Takes the guest by value, so the caller's own one keeps its token and its old game.
  static auto Accept(Guest player, const Wire::PlayerOnConflictModel& offer) {
    player.Token = offer.Token;
    return player.Ask<Wire::PlayerLoginModel>(MirelApiEndpoint.PlayerLogin, {{"dataDoPlayer", "2026-12-10T12:00:00Z"}});
  }

  PuzzleServer Running{Settings};
  // Starts the server before the test's body runs, and must stay below Running.
  bool Started = Running.Start();
};

TEST_F(SignIn, TakesOnlyACodeOfThatNetwork) {
  auto player = NewPlayer();
  // In turn: no code, no prefix, no name, a name of signs alone, and a code of another network.
  // The good code in identityToken belongs to a field that this call must not heed.
  for (auto* code : {"", "anna", "stub:gsi:", "stub:gsi: -!", "stub:apple:anna"})
    EXPECT_EQ(player.Ask("social/link-gsi", {{"gsiToken", code}, {"identityToken", "stub:gsi:anna"}})["Ok"], false)
        << code;
  EXPECT_EQ(Links(player).GoogleSignInId, "");

  EXPECT_FALSE(Link(player).Conflict);
  EXPECT_FALSE(Link(player).Conflict) << "a repetition";
  EXPECT_EQ(Links(player).GoogleSignInId, "anna");
}

TEST_F(SignIn, LeavesASavedGameItsName) {
  auto saved = NewPlayer();
  Link(saved);
  // Without these coins the account would count as unused, and the next player would simply get
  // its name.
  saved.Ask("player/receivefreecoins", {{"coins", "50"}});
  auto keen = NewPlayer();
  Running.SetCoins(5000);

  // Everything is asked twice, because the game may never receive the first answer. The offer must
  // come again, and neither account may have changed in between.
  for (auto* attempt : {"with an answer that is lost", "with one that comes"}) {
    auto conflict = Link(keen).Conflict.value();
    EXPECT_TRUE(conflict.ShouldRecover) << attempt;
    EXPECT_EQ(Links(keen).GoogleSignInId, "") << attempt;
    EXPECT_EQ(Links(saved).GoogleSignInId, "anna") << attempt;

    auto recovered = keen;
    recovered.Token = conflict.Token;
    EXPECT_EQ(Links(recovered).Id, Links(saved).Id) << attempt;
  }
}

// Otherwise nobody could open it any more, once another game is played on this device.
TEST_F(SignIn, OpensAGameAgainAfterSigningOut) {
  auto saved = NewPlayer(), sister = NewPlayer();
  Link(saved);
  saved.Ask("player/receivefreecoins", {{"coins", "50"}});
  EXPECT_EQ(saved.Ask<Wire::PlayerRefreshModel>(MirelApiEndpoint.UnlinkGoogleSignIn).GoogleSignInId, "");

  // The name still leads to the saved game although that is signed out. The caller has never had a
  // name by which she could find her own game again.
  EXPECT_EQ(Link(sister).Conflict.value().NameOfCaller, "") << "hers will be lost";
  Link(sister, "bella");
  sister.Ask(MirelApiEndpoint.UnlinkGoogleSignIn.Uri);
  auto conflict = Link(sister).Conflict.value();
  // Signing out doesn't take the name from the game, so the caller can be told how to find hers
  // later.
  EXPECT_EQ(conflict.NameOfCaller, "bella");
  EXPECT_EQ(conflict.Id, Links(saved).Id);
  // The offer alone doesn't sign the saved game in; only the login with its token does.
  EXPECT_EQ(Links(saved).GoogleSignInId, "") << "she may decline";
  EXPECT_EQ(Accept(sister, conflict).GoogleSignInId, "anna") << "and is signed in again";
}

TEST_F(SignIn, OpensAGameByEachNameThatItHasHad) {
  auto player = NewPlayer(), sister = NewPlayer();
  Link(player);
  player.Ask("player/receivefreecoins", {{"coins", "50"}});
  player.Ask(MirelApiEndpoint.UnlinkGoogleSignIn.Uri);
  // The account signs in by a second name while anna, its first, is signed out.
  player.Ask(MirelApiEndpoint.LinkGoogleSignIn.Uri, {{"gsiToken", "stub:gsi:carla"}});
  EXPECT_EQ(Links(player).GoogleSignInId, "carla");

  auto conflict = Link(sister).Conflict.value();
  EXPECT_EQ(conflict.Id, Links(player).Id);
  EXPECT_EQ(Links(player).GoogleSignInId, "carla") << "she may decline";
  // The first login changes the name from carla to anna, and a second one with the same token must
  // leave it so.
  for (int login = 0; login < 2; ++login) EXPECT_EQ(Accept(sister, conflict).GoogleSignInId, "anna");
}

TEST_F(SignIn, OpensAGameByItsNameAtEveryNetwork) {
  // The same name, but at the other network, which has its own field and prefix for the code.
  auto atGames = [](const Guest& player) {
    return player.Ask<Wire::PlayerSocialConnectModel>(MirelApiEndpoint.LinkGooglePlayGames,
                                                      {{"authCode", "stub:google:anna"}});
  };
  auto late = NewPlayer(), saved = NewPlayer(), sister = NewPlayer();
  // This account has the name first but is never used, so the name goes to the saved game, at this
  // network as well as at the other.
  Link(late);
  saved.Ask("player/receivefreecoins", {{"coins", "50"}});
  EXPECT_FALSE(atGames(saved).Conflict);
  EXPECT_EQ(Link(sister).Conflict.value().Id, Links(saved).Id);
  EXPECT_FALSE(Link(saved).Conflict) << "it is their own";
}

TEST_F(SignIn, FindsTheGameHoweverItsNameIsTyped) {
  auto player = NewPlayer(), sister = NewPlayer();
  Link(player, "Anne-Marie");
  player.Ask("player/receivefreecoins", {{"coins", "50"}});
  EXPECT_EQ(Links(player).GoogleSignInId, "Anne-Marie");
  // Capitals, spaces and hyphens make no difference in finding a game, though the name is shown as
  // its owner typed it.
  for (auto* name : {"anne marie", "ANNEMARIE", " Anne  Marie"})
    EXPECT_EQ(Link(sister, name).Conflict.value().Id, Links(player).Id) << name;
}

TEST_F(SignIn, GivesEachNameOfAnOlderFileOneGame) {
  // Opens the same file anew each time: first to fill the older tables, then with OneNameOneGame,
  // which brings them up to date before the work begins.
  auto open = [&](bool isNew, const std::function<void(Database&)>& work) {
    Database database(Settings.Folder / "names.db");
    // IF NOT EXISTS lets the second opening find the filled tables instead of failing on them.
    database.AddTables(R"(
      CREATE TABLE IF NOT EXISTS links (
        player TEXT, network INTEGER, account TEXT, signed_out INTEGER, PRIMARY KEY (network, account));
      CREATE TABLE IF NOT EXISTS folders (name TEXT PRIMARY KEY, player TEXT);
      CREATE TABLE IF NOT EXISTS plays (player TEXT);)");
    if (isNew) database.ChangeTables(2, Players::OneNameOneGame);
    database.Transact([&] {
      work(database);
      return true;
    });
  };
  open(false, [](Database& database) {
    // annamaria, anna-maria and anna maria are one name once spaces and hyphens don't count, so
    // three players claim it here.
    database.Run(R"(INSERT INTO links (player, network, account, signed_out) VALUES
      ('in her window', 4, 'annamaria', TRUE), ('unused', 4, 'anna-maria', FALSE), ('first', 4, 'anna maria', FALSE),
      ('first', 1, 'anna-maria', FALSE), ('heart', 4, '<3', FALSE), ('smile', 4, ':-)', FALSE))");
    database.Run(R"(INSERT INTO folders (name, player) VALUES
      ('', 'first'), ('annamaria', 'in her window'), ('Inge', 'inge'), ('anna', 'other'))");
    // Two of the three have played; the one called unused has not.
    database.Run("INSERT INTO plays (player) VALUES ('in her window'), ('first')");
  });
  open(true, [](Database& database) {
    // One player keeps the bare name and the others get numbers: the one who has played is 2, the
    // unused one 3. Names of folders lead to their players in the same way, as Inge and Anna show.
    constexpr std::pair<const char*, const char*> cases[] = {
        {"Anna Maria", "first"},    {"Anna Maria 2", "in her window"},
        {"Anna Maria 3", "unused"}, {"Inge", "inge"},
        {"Anna", "other"},          {"3", "heart"},
        {":-) 1", "smile"},
    };
    for (auto [name, player] : cases)
      EXPECT_EQ(database.Column<std::string>("SELECT DISTINCT player FROM links WHERE account = player_name(?)",
                                             std::string(name)),
                std::vector<std::string>{player})
          << name;
    // typed still holds each spelling as it was entered. Network 1 comes before 4, hence
    // anna-maria first.
    constexpr auto signedIn = "SELECT typed FROM links WHERE player = 'first' AND NOT signed_out ORDER BY network";
    EXPECT_EQ(database.Column<std::string>(signedIn), (std::vector<std::string>{"anna-maria", "anna maria"}));
    // The row was stored as Inge, so the names of folders are rewritten too.
    EXPECT_EQ(database.Value<std::string>("SELECT player FROM folders WHERE name = 'inge'"), "inge");
  });
}

TEST_F(SignIn, TakesTheNameOfAnAccountInWhichNothingHasHappened) {
  auto unused = NewPlayer(), player = NewPlayer();
  Link(unused);
  // The name passes on without a question, since its first owner has nothing to lose.
  EXPECT_FALSE(Link(player).Conflict);
  EXPECT_EQ(Links(unused).GoogleSignInId, "");
  EXPECT_EQ(Links(player).GoogleSignInId, "anna");

  // Fetching a puzzle is enough to count as played, so the same request the other way round now
  // meets a conflict.
  player.Ask(MirelApiEndpoint.Sudoku.GetUnlimited.Uri);
  EXPECT_EQ(Link(unused).Conflict.value().Id, Links(player).Id) << "a puzzle is begun";
}

}
