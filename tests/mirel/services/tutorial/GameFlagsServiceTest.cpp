/*
 * Checks which tutorials and invitations a player has already been through, and that this outlasts
 * a restart. NewFlags plays the restart: it adds a service and loads its flags, so the new one
 * knows only what was kept. The tests act on one such service and then question the next, with
 * thresholds taken from the config.
 */
#include "mirel/services/tutorial/GameFlagsService.h"

#include "mirel/services/config/ConfigService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/social/ProfileService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "tests/mirel/Online.h"
#include "tests/mirel/PlainPuzzle.h"
#include "tests/mirel/Reported.h"

namespace Mirel::Tutorial {

struct GameFlagsTest : Online {
  GameFlagsTest() { Configs.SetConfig({}); }

  // As after a start of the game.
  GameFlagsService& NewFlags() {
    auto& flags = World.Add<GameFlagsService>();
    flags.LoadFlags();
    return flags;
  }

  Config::ConfigService& Configs = World.Add<Config::ConfigService>();
};

TEST_F(GameFlagsTest, ATutorialStaysSeenThoughTheFirstCallFailed) {
  PlainPuzzle hard(PuzzleType::Sudoku, PuzzlePlayMode::DailyHard);
  PlainPuzzle regular(PuzzleType::Sudoku, PuzzlePlayMode::DailyRegular);
  auto& flags = NewFlags();
  Api().SetupToken(Guid::Random());  // the server refuses it
  flags.CompleteFlag(FlagType::SudokuTutorialHard);
  flags.CompleteFlag(FlagType::FlameTutorial);
  // The flag counts at once, before any call has come back.
  EXPECT_TRUE(flags.TutorialCompleted(hard));
  FinishCalls();

  Register();
  // Sixteen seconds of game time with a registered player, so that calls put off after the refusal
  // can go out before the next start.
  for (int frame = 0; frame < 160; ++frame) World.Running.Frame(0.1f);
  FinishCalls();
  EXPECT_TRUE(World.Wait(Configs.RequestConfig()).Ok());

  auto& next = NewFlags();
  EXPECT_TRUE(next.TutorialCompleted(hard));
  // Hard and regular Sudoku have tutorials of their own; finishing one leaves the other open.
  EXPECT_FALSE(next.TutorialCompleted(regular));
  EXPECT_TRUE(next.CheckFlagCompleted(FlagType::FlameTutorial));
}

TEST_F(GameFlagsTest, PuzzlesAreCountedAcrossStarts) {
  Configs.SetConfig({.Global = {.ModalGrupoFacebook = {.PuzzlesCompleted = 2}}});
  // One game is completed per start. The starts see 0 and then 1 of the 2 puzzles needed, so the
  // invitation has to wait for the third.
  for (auto mode : {PuzzlePlayMode::DailyHard, PuzzlePlayMode::Unlimited}) {
    auto& flags = NewFlags();
    EXPECT_FALSE(flags.CanShowFacebookGroupModal());
    flags.GameCompleted();
    flags.AddPuzzleToBannerDomain(PlainPuzzle(PuzzleType::Sudoku, mode));
  }

  auto& flags = NewFlags();
  // Both puzzles were Sudoku, but only the daily one counts here, not the unlimited one.
  EXPECT_EQ(flags.GetCompletedDailyPuzzles(PuzzleType::Sudoku), 1);
  EXPECT_TRUE(flags.CanShowFacebookGroupModal());
  flags.ShowFacebookGroupModal();
  // Having been shown is stored too, so not even a new start brings the invitation back.
  EXPECT_FALSE(NewFlags().CanShowFacebookGroupModal());
}

TEST_F(GameFlagsTest, TheWayToOtherPlayersIsShownOnceForEachThreshold) {
  Reported events(World);
  Configs.SetConfig({.Global = {.ModalSocial = {.Enabled = true, .PuzzlesCompleted = std::vector{5, 20, 50}}}});
  World.Add<Social::ProfileService>();
  World.Add<Levels::PlayerLevelService>().SetLevel({.Level = 1});
  auto& statistics = World.Add<Puzzle::GameStatisticsService>();

  // With steps at 5, 20 and 50: 4 is below the first, 7 passes 5, 8 passes nothing new, 25 passes
  // 20, and 25 again nothing. Asking is enough to use a step up, and since each question goes to
  // new flags, that must be stored.
  for (auto [games, shown] : {std::pair(4, false), {7, true}, {8, false}, {25, true}, {25, false}}) {
    statistics.CurrentStatistics.TotalGamesPlayed = games;
    EXPECT_EQ(NewFlags().CanShowGoToSocialModal(), shown) << games;
  }
}

}
