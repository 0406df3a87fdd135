/*
 * Runs the XP part of the completion screen for a puzzle just played. Execute sets up the level
 * bar, the mission cards and the dialogs, and then opens the XP overlay or goes straight to the
 * dialogs. The overlay hands control back through the callbacks of GetExpOverlayContext: closing
 * it leads to DoPostExpOverlayRoutine, and the double button leads to an ad and, once that is
 * earned, to DoubleExp. Execute must set expGained_ and doubleExpRewardedService_ before it builds
 * that context, because the later steps read both.
 */
#include "mirel/play/completion/PuzzleCompleteClaimXpState.h"

#include "mirel/play/completion/LevelCompleteController.h"
#include "mirel/play/completion/MissionTooltips.h"
#include "mirel/play/completion/PuzzleCompleteScene.h"
#include "mirel/play/controls/Audio.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/services/puzzle/BasePuzzleResult.h"
#include "mirel/services/review/ReviewService.h"
#include "mirel/widgets/ads/ShowAdsUtil.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/header/LevelHeaderController.h"
#include "mirel/widgets/header/WalletHeaderController.h"
#include "mirel/widgets/loading/ShowLoading.h"

namespace Mirel::Play {

using Analytics::MirelAnalyticsService;

Levels::PlayerLevelService& PuzzleCompleteClaimXpState::PlayerLevels() const {
  return scene_.GetService<Levels::PlayerLevelService>();
}

Task<> PuzzleCompleteClaimXpState::Execute() {
  constexpr float SecondsToSeeTheResult = 1;
  // Both levels must be known here: value() throws on an empty optional, before this method has
  // changed any part of the screen.
  auto previous = PlayerLevels().PreviousPlayerLevel().value(), current = PlayerLevels().CurrentPlayerLevel().value();
  auto& parts = scene_.Parts;
  expGained_ = PlayerLevels().GetLevelUpAnimationData().ExpGained;
  parts.Level->InitForAnimation(previous, current, expGained_);
  const auto& gain = scene_.SceneData().CompleteResult->XpComputeResult;
  if (scene_.GetService<Missions::MissionsService>().PlayerSawMissionsOnboarding()) parts.MissionTooltips->Init(gain);
  scene_.Modals.BadgeModalCaller.AddMissionBadgesToReceive(gain);
  // Permits the level-up dialog for one pass: TryShowLevelUpModal clears the flag when the chain
  // first gets there.
  scene_.Modals.CanShowLevelUpModal = true;
  NoteLevelUp();

  doubleExpRewardedService_ =
      scene_.GetService<Ads::AdService>().GetDefaultPlacementService(Ads::DefaultRwdType::ExpPuzzle);
  if (expGained_ > 0 && doubleExpRewardedService_->Enabled())
    doubleExpRewardedService_->CanShowOffer();  // reports the offer to analytics

  // The overlay is for a gain that stays within one level. With 40 XP and level 7 before and
  // after, it opens; when the level goes from 7 to 8, or the gain is 0, the bar skips to its end
  // and the dialogs start without it.
  bool hasOverlay = expGained_ > 0 && current.Level == previous.Level;
  if (hasOverlay) {
    // The header steps back to the level before the gain, and DoPostExpOverlayRoutine brings it up
    // to date when the overlay closes.
    parts.Header->Parts.Level->SetPlayerLevel(previous);
    ShowCoins(/*heldBack=*/scene_.Bonus().Coins);
  } else {
    parts.Level->SkipToEnd();
  }

  if (expGained_ > 0) co_await Seconds(SecondsToSeeTheResult);
  if (hasOverlay)
    parts.ExpOverlay->Init(GetExpOverlayContext());
  else
    scene_.Modals.CheckModalsToShow();
}

// Called again after the doubling, which can bring a level that the plain XP didn't reach. One
// level-up isn't reported twice, because DoubleExp can only follow an overlay, and that needs the
// first call to have found no new level.
void PuzzleCompleteClaimXpState::NoteLevelUp() {
  int level = PlayerLevels().CurrentPlayerLevel()->Level;
  if (level == PlayerLevels().PreviousPlayerLevel()->Level) return;

  scene_.GetService<MirelAnalyticsService>().player_level_up_puzzle_complete(level, scene_.Puzzle());
  if (scene_.GetService<Review::ReviewService>().CanShowReviewSceneOnLevelUp(level))
    scene_.Modals.CanShowReviewModal = true;
}

// The wallet already has the coins of a bonus, but the counter waits until they have flown to it.
void PuzzleCompleteClaimXpState::ShowCoins(int heldBack) {
  auto& counter = *scene_.Parts.Header->Parts.Wallet;
  int coins = scene_.GetService<Coins::WalletService>().Coins();
  // With 120 coins and 20 held back the counter starts at 100. With 5 coins and 20 held back it
  // starts at 0, not at -15.
  counter.OnWalletChange(std::max(0, coins - heldBack), /*show=*/false);
  counter.SetWalletChange();
}

ExpOverlayContext PuzzleCompleteClaimXpState::GetExpOverlayContext() {
  auto level = *PlayerLevels().CurrentPlayerLevel();
  bool canDouble = doubleExpRewardedService_->Enabled();
  // The current level already includes the plain gain, and doubling adds the same amount once
  // more. So with 30 XP gained, 25 left to the next level means the ad would bring a level-up, and
  // 40 left means it wouldn't.
  ExpOverlayContext context{.Type = scene_.Puzzle().Type(),
                            .ExpValue = expGained_,
                            .Bonus = scene_.Bonus(),
                            .CanLevelUpWithReward = canDouble && expGained_ >= level.XpLeftToLevelUp};
  if (canDouble) context.OnDoubleButtonClick = [this] { OnDoubleExpClicked(); };
  context.OnCollected = [this, level = level.Level] {
    scene_.GetService<MirelAnalyticsService>().overlay_xp_received(level, /*doubled=*/false);
  };
  context.OnClosing = [this] { DoPostExpOverlayRoutine(); };
  return context;
}

void PuzzleCompleteClaimXpState::LetCoinsFly() {
  auto& counter = *scene_.Parts.Header->Parts.Wallet;
  counter.OnWalletChange(scene_.GetService<Coins::WalletService>().Coins(), /*show=*/false);
  counter.AnimateOnWalletChange(/*newCoin=*/0, /*coinsInFlight=*/4);
}

// The overlay calls this as it closes, whether or not the XP was doubled. The dialog chain, held
// back until now, starts here.
void PuzzleCompleteClaimXpState::DoPostExpOverlayRoutine() {
  LetCoinsFly();
  scene_.Modals.CheckModalsToShow();
  if (doubleExpRewardedService_->Enabled()) doubleExpRewardedService_->SkipOffer();
  scene_.Parts.Header->UpdateLevelHeader(/*playExpAnimation=*/false);
  scene_.Parts.Level->Animate();
  PlaySfx(scene_, Audio::Correct);
  scene_.UpdateCustomData();
}

void PuzzleCompleteClaimXpState::OnDoubleExpClicked() {
  Ads::ShowRewarded(
      doubleExpRewardedService_, scene_,
      {.OnEarned = [this] { Run(DoubleExp()); }, .OnSkip = [this] { scene_.Parts.ExpOverlay->OnDoubleCancel(); }});
}

// The loading overlay keeps the player here, because leaving between two calls would lose a part of the reward.
Task<> PuzzleCompleteClaimXpState::DoubleExp() {
  // Coins come first, then XP, then the fresh wallet, and each answer is checked before the next
  // request is sent.
  auto& wallet = scene_.GetService<Coins::WalletService>();
  auto& levels = PlayerLevels();
  auto& parts = scene_.Parts;
  auto untilCancelled = [this](auto call) {
    return Loading::ShowLoading(scene_.GetApplication(), call, /*canCancel=*/true);
  };
  // ExpDoubled is still false, so Bonus() gives the plain amount: a bonus of 10 coins asks for 10
  // more. Setting the flag earlier would ask for 20.
  if (int coins = scene_.Bonus().Coins; coins > 0) {
    auto paid = co_await untilCancelled([&wallet, coins] { return wallet.GetFreeCoins(coins); });
    if (paid.Fail()) co_return parts.ExpOverlay->CloseOverlay();
  }

  auto gain = co_await untilCancelled([&levels, xp = expGained_, puzzle = scene_.Result().BasePuzzle] {
    return levels.GetAdditionalXpFromPuzzle(xp, puzzle);
  });
  if (gain.Fail()) co_return parts.ExpOverlay->CloseOverlay();
  scene_.SceneData().ExpDoubled = true;
  scene_.Modals.BadgeModalCaller.AddMissionBadgesToReceive(gain.Data);
  // The cards haven't played yet, since the chain waits for the overlay to close, so they can
  // still take in the extra XP.
  parts.MissionTooltips->UpdateCurrentXp(gain.Data);

  // The wallet brings the coins for a new level.
  auto refreshed = co_await untilCancelled([&wallet] { return wallet.RequestWallet(); });
  if (refreshed.Fail()) co_return scene_.OnBackToHomeClicked();

  NoteLevelUp();
  scene_.GetService<MirelAnalyticsService>().overlay_xp_received(gain.Data.Level.Level, /*doubled=*/true);
  // The answer to a repeated request contains no gain, so the levels are asked for it.
  int xpTotal = expGained_ + levels.GetLevelUpAnimationData().ExpGained;
  // With 30 XP from the puzzle and 30 from the ad, the bar and the overlay get 60, while
  // expGained_ stays at 30.
  parts.Level->DoubleXp(gain.Data.Level, xpTotal);
  parts.ExpOverlay->OnDoubleFinished(xpTotal, scene_.Bonus());
}

}
