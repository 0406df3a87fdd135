/*
 * Checks that developer calls are unknown to a server with the fixture's settings and work on one
 * that is given RegisterDebug. The second test replaces the fixture's server with its own and
 * points the player there.
 */
#include "server/debug/Debug.h"

#include "tests/server/Playing.h"
#include "wire/api/DebugApiEndpoint.h"

namespace Server {

struct DeveloperCalls : Playing {};

TEST_F(DeveloperCalls, AreUnknownToTheReleaseGame) {
  using namespace Wire::DebugApiEndpoint;
  // The answer is the one for a call that doesn't exist, so nothing tells the player that there
  // are such calls.
  for (const auto& call : {GrantCoins, GrantXp, ForceSetToCollect, MirelApiEndpoint.PlayerAbGroups,
                           MirelApiEndpoint.DebugSetGrupoTestAb, MirelApiEndpoint.DebugOverrideCreatedDate,
                           MirelApiEndpoint.UnlinkAppleDebug, MirelApiEndpoint.UnlinkGooglePlayGamesDebug})
    EXPECT_EQ(Player.Ask(call.Uri)["Msg"], fmt::format("There is no call {}", call.Uri));
}

TEST_F(DeveloperCalls, PutAPlayerIntoATestGroup) {
  // The new server takes over the same settings and data folder, so the old one stops first.
  Server.Stop();
  Settings.DeveloperCalls = RegisterDebug;
  PuzzleServer development(Settings);
  ASSERT_TRUE(development.Start());
  Player.Url = development.Url();

  struct {
    const char *test, *group;
    bool ok, seesPercentage;
  } cases[] = {
      {"CompletionPercentage", "2", true, true},
      {"CompletionPercentage", "4", false, true},
      {"Another", "1", false, true},
      {"CompletionPercentage", "1", true, false},
  };
  // The group lasts from row to row: the refused group 4 and the unknown test leave the player in
  // group 2, who sees the percentage until group 1 hides it.
  for (auto [test, group, ok, seesPercentage] : cases) {
    EXPECT_EQ(Player.Ask(MirelApiEndpoint.DebugSetGrupoTestAb.Uri, {{"test", test}, {"group", group}})["Ok"], ok);
    EXPECT_EQ(Login().Config.AbTests.ShowCompletionPercentage, seesPercentage) << test << group;
  }
}

}
