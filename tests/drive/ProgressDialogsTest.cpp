/*
 * Tests the dialogs about streaks, flames and levels against the game's own services and server.
 * The fixture makes a player with a streak that has lapsed, and each test then opens dialogs on
 * the stage and taps through them. The callbacks made by Note leave their words in Outcome, which
 * shows which way a dialog ended and how often.
 */
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/login/LoginService.h"
#include "mirel/widgets/flame/FlameRecoverModal.h"
#include "mirel/widgets/flame/FlameStatusModal.h"
#include "mirel/widgets/flame/UpdateFlameModalController.h"
#include "mirel/widgets/rewards/LevelUpNewModal.h"
#include "platform/time/WallClock.h"
#include "tests/drive/DialogStage.h"
#include "wire/api/MirelApiEndpoint.h"
#include "wire/puzzle/Sudoku.h"

namespace Drive {

namespace {

using namespace Mirel;

// Lends a test the game's own way to the server.
struct ApiOf : BaseService {
  // Naming the member through ApiOf gets past its protection, while the pointer's type still
  // belongs to BaseService. So it can be called on a service that is no ApiOf.
  static ApiCaller& Service(BaseService& service) { return (service.*&ApiOf::Api)(); }
};

// A player who has won on four days and then stayed away.
struct ProgressDialogs : DialogStage {
  ProgressDialogs() {
    Do({"home"});
    for (int day = 0; day < 4; day++) {
      WinSudoku();
      Do({"date +1d"});
    }
    // The wins fall on days 0 to 3 and the loop ends on day 4, so this leads to day 7. Days 4 to 6
    // went by without a win.
    Do({"date +3d"});
    EXPECT_TRUE(Await(Game.Service<Account::LoginService>().Login()).Ok());
    OpenNotice();
  }

  // Wins over the API instead of on the board: it fetches today's puzzle, fills each cell with the
  // symbol the puzzle itself names, and reports a play of five minutes.
  void WinSudoku() {
    auto& api = ApiOf::Service(Game.Service<Account::LoginService>());
    auto calls = Wire::MirelApiEndpoint.Sudoku;
    DateTimeOffset today(WallClock::Today());
    auto puzzle = Await(api.Post<Wire::SudokuModel>(calls.Get, {{"date", today}, {"difficulty", 1}})).Record.value();

    Wire::PlayerSudokuPlay play{{puzzle.Id, puzzle.Assinatura, today, today, TimeSpan(0, 5, 0)}};
    play.LimiteDeErros = 3;
    for (const auto& cell : puzzle.Cells) play.Cells.push_back({cell.X, cell.Y, cell.SymbolIndex});
    EXPECT_TRUE(Await(api.Post(calls.Complete, {{"result", play}, {"difficulty", 1}})).Ok());
  }

  void OfferRecovery() { Screen->LegacyPushOverlay(Dialogs::FlameRecoverModal(*Screen, Note("back"), Note("lost"))); }
};

}

TEST_F(ProgressDialogs, TheOfferAnswersAgainAfterEveryWayOut) {
  OfferRecovery();
  Do({"see RecoverFlameModal", "back", "tap \"Keep it\""});
  Do({"tap WatchAd", "tap CloseAd"});
  Do({"server fail chama/recuperar", "tap WatchAd", "tap CloseAlert", "server on"});
  // Backing out, closing the ad and a failing server each lead back to the offer, so neither
  // callback may have run yet.
  EXPECT_EQ(Outcome, "");

  Do({"tap WatchAd", "gone RecoverFlameModal", "frames 30", "expect streak = 4"});
  EXPECT_EQ(Outcome, "back");
}

TEST_F(ProgressDialogs, TheFlameShowsItsChangeAndCanBeShared) {
  const Flame::FlameAnimationData grown{{Flame::FlameState::Forte, 7, 10}, Flame::FlameState::Media};
  Screen->LegacyPushOverlay(Dialogs::FlamesStatus(grown));
  Do({"expect Days = 7 days", "tap Share", "frames 30", "back", "gone FlameStatusModal"});

  auto& update = Flame::UpdateFlameModalTemplate.Under(Screen->Owner());
  update.Init(*Screen);
  update.SetFlameAnimationData(grown);
  for (int opening = 0; opening < 2; opening++) {
    update.OpenUpdateFlameModal(Note("closed "));
    // The strength is first seen as 2 and then as 3, so the modal has to start from the old state
    // and move to the new one.
    Do({"expect Strength = Strength 2 of 3", "expect Strength = Strength 3 of 3"});
    update.CloseUpdateFlameModal();
    // The second close must do nothing. Two openings with two closes each leave "closed " twice,
    // not four times.
    update.CloseUpdateFlameModal();
    Do({"gone UpdateFlameModal", "frames 30"});
  }
  EXPECT_EQ(Outcome, "closed closed ");
}

TEST_F(ProgressDialogs, AStreakThatIsGivenUpIsNotOfferedAgain) {
  OfferRecovery();
  Do({"tap Close", "tap \"Let it go\"", "gone RecoverFlameModal", "frames 30", "expect streak = 0"});
  EXPECT_EQ(Outcome, "lost");
  EXPECT_FALSE(Game.Service<Flame::FlameService>().ShouldShowFlameRecoverModal());
}

TEST_F(ProgressDialogs, TheCoinsForALevelHelpToPayForTheStreak) {
  auto& levels = Game.Service<Levels::PlayerLevelService>();
  auto& wallet = Game.Service<Coins::WalletService>();
  ASSERT_TRUE(levels.ShouldShowLevelUpModal());
  // Worked out before the dialog opens, since collecting changes the wallet. The sum counts the
  // multiplied reward because the test taps Double.
  int coins = wallet.Coins() + Coins::MultipliedValue(*wallet.GetLevelUpReceivable());

  Screen->LegacyPushOverlay(Dialogs::LevelUpNew(*Screen, Note("level "), {}));
  Do({"see \"Level 2\"", "tap Double", "gone Double", "tap Collect", "gone LevelUpNewModal", "frames 30"});
  EXPECT_FALSE(levels.ShouldShowLevelUpModal());
  EXPECT_EQ(wallet.Coins(), coins);

  OfferRecovery();
  Do({"tap Pay", "gone RecoverFlameModal", "frames 30", "expect streak = 4"});
  // The streak costs 400 coins, taken from a balance that includes the level's reward.
  EXPECT_EQ(wallet.Coins(), coins - 400);
  EXPECT_EQ(Outcome, "level back");
}

}
