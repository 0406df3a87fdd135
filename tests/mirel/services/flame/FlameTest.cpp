/*
 * Tests when the flame's change is animated and when the flame is shown at all. The plain flame
 * takes updates from a login or a finished puzzle, says whether to animate, and is told once it
 * has. The service adds the config, the player's statistics and storage that lasts over restarts,
 * which the tests imitate by creating it anew.
 */
#include "mirel/services/achievements/ExternalAchievementsService.h"
#include "mirel/services/achievements/ExternalStatisticsGameService.h"
#include "mirel/services/flame/FlameService.h"
#include "tests/mirel/SignedIn.h"

namespace Mirel::Flame {

using enum FlameState;

TEST(PlayerFlame, ShowsAChangeOnceAtLoginAndOnceAfterAPuzzle) {
  struct Change {
    FlameState from, to;
  };
  struct {
    Change atLogin;
    bool shownAtLogin;
    Change afterPuzzle;
    bool shownAfterPuzzle;
  } days[] = {
      {{Apagada, Apagada}, false, {Apagada, Fraca}, true},  {{Apagada, Fraca}, false, {Fraca, Fraca}, false},
      {{Media, Media}, false, {Media, Forte}, true},        {{Forte, Forte}, false, {Forte, Forte}, true},
      {{Forte, Media}, true, {Media, Forte}, true},         {{Media, Fraca}, true, {Fraca, Fraca}, false},
      {{Fraca, Apagada}, false, {Apagada, Apagada}, false},
  };
  PlayerFlameDomain flame;
  DateTime today(2026, 3, 1);
  // The milestone equals the streak of 5 sent below, so each animation must show a milestone too.
  const Wire::ChamaConfigModel config{.Enabled = true, .Milestones = std::vector{5}};
  auto receive = [&](Change change, bool puzzleCompleted) {
    flame.UpdateFlameData({.PreviousState = change.from, .CurrentState = change.to, .Streak = 5}, puzzleCompleted,
                          today);
    auto animation = flame.GetFlameAnimation(config, today);
    EXPECT_EQ(animation.ShowMilestone, animation.ShouldAnimate);
    // Only this marks the change as shown; without it, the repeated update would animate again.
    if (animation.ShouldAnimate) flame.SetAnimated();
    return animation.ShouldAnimate;
  };

  // The rows are successive days of one flame. At login only a weakening that leaves it burning is
  // shown, such as Forte to Media. After a puzzle, growth is shown, and so is Forte staying Forte,
  // but not Fraca staying Fraca.
  for (const auto& day : days) {
    SCOPED_TRACE(&day - days);
    today = today.AddDays(1);
    EXPECT_EQ(receive(day.atLogin, false), day.shownAtLogin);
    EXPECT_FALSE(receive(day.atLogin, false));
    EXPECT_EQ(receive(day.afterPuzzle, true), day.shownAfterPuzzle);
    EXPECT_FALSE(receive(day.afterPuzzle, true));
  }
}

TEST(PlayerFlame, ANewPlayerAndANewStateAreNoTrouble) {
  // With a best streak of 0 the share is 0, not a division by zero.
  EXPECT_EQ(FlameData().ShareOfBestStreak(), 0);
  auto flame = ToDomain({.Atual = FlameState(25), .Anterior = Apagada}, {});
  EXPECT_EQ(flame.CurrentState, Unknown);
  EXPECT_EQ(flame.PreviousState, Apagada);
}

struct FlameTest : SignedIn {
  FlameTest() {
    World.Add<Account::ExternalAchievementsService>();
    World.Add<Account::ExternalStatisticsGameService>();
  }

  FlameService& Start(const Wire::PlayerFlameModel& flame) {
    auto& service = World.Add<FlameService>();
    service.SetFlame(flame, /*puzzleCompleted=*/false);
    return service;
  }

  // A drop from Forte to Media, which is animated at login.
  const Wire::PlayerFlameModel Weakened{.Atual = Media, .Anterior = Forte, .DiasAcesa = 7, .MelhorSequencia = 9};
};

TEST_F(FlameTest, WhatWasShownStaysShownAfterARestart) {
  EXPECT_TRUE(Start(Weakened).GetFlameStateForAnimation()->ShouldAnimate);
  auto& second = Start(Weakened);
  // The first run only asked and never called SetAnimated, so the change is still due. The third
  // run finds it marked.
  EXPECT_TRUE(second.GetFlameStateForAnimation()->ShouldAnimate);
  second.SetAnimated();
  EXPECT_FALSE(Start(Weakened).GetFlameStateForAnimation()->ShouldAnimate);
}

TEST_F(FlameTest, IsHiddenWithoutAStreakOrWhenSwitchedOff) {
  EXPECT_FALSE(Start(Login.PlayerChama).IsEnabled());
  EXPECT_TRUE(Start(Weakened).IsEnabled());

  Login.Config.Chama.Enabled = false;
  Configs.SetConfig(Login.Config);
  // The flame could be recovered, but the switch outweighs that: no modal and no state.
  // SetAnimated must do no harm here either.
  auto& flame = Start({.MelhorSequencia = 9, .Recuperavel = true});
  flame.SetAnimated();
  EXPECT_FALSE(flame.IsEnabled());
  EXPECT_FALSE(flame.ShouldShowFlameRecoverModal());
  EXPECT_FALSE(flame.GetFlameState());
  EXPECT_FALSE(flame.GetFlameStateForAnimation());
}

TEST_F(FlameTest, AFailedAnswerLeavesTheOfferOpen) {
  auto& flame = Start({.Atual = Apagada, .Recuperavel = true});
  // Neither the failed recovery nor the failed refusal may settle the offer, or the player would
  // lose the choice.
  Server.Faults.Add(Server::Failed);
  EXPECT_TRUE(World.Wait(flame.FlameRecover(0)).Fail());
  EXPECT_TRUE(World.Wait(flame.FlameCancelRecover()).Fail());
  EXPECT_TRUE(flame.ShouldShowFlameRecoverModal());
}

}
