/*
 * Takes the completion screen through its life: DidLoad fills the parts from the result,
 * WillAppear chooses the entrance, DidAppear starts the XP claim or the dialogs, and WillDisappear
 * fades the page out. DidLoad settles claimsXp_, which separates a puzzle just played from one
 * that is only looked at again. Header and footer start with their presses blocked, and the dialog
 * chain opens them by calling Release. Both the claim and the chain call back into the scene for
 * the bonus, the parts and the way home.
 */
#include "mirel/play/completion/PuzzleCompleteScene.h"

#include "mirel/play/Game.h"
#include "mirel/play/completion/FooterController.h"
#include "mirel/play/completion/LevelCompleteController.h"
#include "mirel/play/completion/MissionTooltips.h"
#include "mirel/play/completion/PuzzleCompleteClaimXpState.h"
#include "mirel/play/completion/ResultBannerController.h"
#include "mirel/play/completion/ShareText.h"
#include "mirel/play/completion/ShowSolutionContainerController.h"
#include "mirel/play/completion/StatisticsController.h"
#include "mirel/play/launching/GameLoadManager.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/services/notifications/NotificationService.h"
#include "mirel/services/puzzle/BasePuzzleResult.h"
#include "mirel/services/share/ShareService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/ads/BaseBannerController.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/dialogs/ReportPuzzleModalController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/routes/SettingsSceneData.h"
#include "mirel/widgets/routes/ShopSceneData.h"
#include "mirel/widgets/scene/EntryLeaveVfx.h"
#include "pelto/ui/EarlyPresses.h"

namespace Mirel::Play {

using Analytics::MirelAnalyticsService;

const BasePuzzle& PuzzleCompleteScene::Puzzle() { return *Result().BasePuzzle; }
const Game& PuzzleCompleteScene::PlayedGame() { return GetService<GameCatalog>().Of(Puzzle().Type()); }

Task<> PuzzleCompleteScene::DidLoad() {
  // The exchange runs first and marks the data even if nothing was just played. A second load with
  // the same data finds the mark, so the XP is claimed and the analytics are sent only once.
  claimsXp_ = !std::exchange(SceneData().Initialized, true) && JustPlayed();
  // Has to exist before InitFooter, which asks it whether there is a next puzzle.
  gameLoadManager_ = Owner().Add<GameLoadManager>(GetApplication());
  GetService<Notifications::NotificationService>().OnPuzzleComplete(Puzzle());

  InitBanner();
  InitHeader();
  InitFooter();
  ShowResult(PlayedGame(), Result(), JustPlayed());
  if (auto addOffer = PlayedGame().AddOffer) addOffer(*this);
  UpdateCustomData();
  // Shows the level as it stands now. If XP is claimed, PuzzleCompleteClaimXpState sets the bar up
  // again, starting from the previous level.
  Parts.Level->InitCompleted(GetService<Levels::PlayerLevelService>().CurrentPlayerLevel().value());
  Parts.Boards->SolutionFirstShown.Subscribe(*this,
                                             [this] { GetService<MirelAnalyticsService>().show_solution(Puzzle()); });
  return Ready();
}

// The room for the banner is made now, so that nothing moves when the banner appears.
void PuzzleCompleteScene::InitBanner() {
  auto& ads = GetService<Ads::AdService>();
  // The banner of the puzzle screen makes way for the one that belongs to this screen, which stays
  // hidden until Release.
  ads.GetBannerService(Ads::MirelBannerType::Puzzle)->Hide();
  Parts.Banner->Init(ads);
  Parts.Banner->ShowNewBanner(Ads::MirelBannerType::PuzzleComplete);
  Parts.Banner->SoftHideBanner();
}

void PuzzleCompleteScene::InitHeader() {
  auto openShop = [this] { PushScene(ShopSceneData()); };
  auto report = [this] {
    Parts.Header->CloseDropdown();
    LegacyPushOverlay(Dialogs::ReportPuzzle(Puzzle(), /*onClose=*/[] {}));
  };
  auto openSettings = [this] { PushScene(SettingsSceneData()); };
  Parts.Header->Init(HeaderContext::ForPuzzleComplete(*this, openShop, report, openSettings));
  Parts.Header->BlockInputs();
}

void PuzzleCompleteScene::InitFooter() {
  auto& footer = *Parts.Footer;
  // Sharing is offered only for a win.
  footer.Init(Puzzle(), gameLoadManager_->HasNextPuzzle(Puzzle()), /*canShare=*/Result().Vitoria);
  footer.NextButton->SetClick([this] { ClickNextPuzzle(); });
  footer.ShareButton->SetClick([this] { Run(OnShareClicked()); });
  footer.HomeButton->SetClick([this] { OnBackToHomeClicked(); });
  footer.BlockInputs();
}

void PuzzleCompleteScene::ShowResult(const Game& game, const BasePuzzleResult& result, bool justPlayed) {
  Parts.ResultBanner->Init(*result.BasePuzzle, result.Vitoria);
  Parts.Statistics->Init(*result.Statistics);
  // A day that is opened again doesn't announce a record, even if its statistics still have
  // NewBestTime set.
  Parts.Statistics->ShowTime(result.Elapsed, result.Statistics->BestTime, result.Vitoria,
                             justPlayed && result.Statistics->NewBestTime);
  Parts.Boards->Init(game, result, *this, justPlayed);
}

// Worked out anew on each call, so the answer changes as soon as ExpDoubled is set. A BonusXp of
// 15 goes to the game as Xp 15 with Factor 1 before the doubling, and as Xp 30 with Factor 2 after
// it. A game without BonusOf has no bonus.
ResultBonus PuzzleCompleteScene::Bonus() {
  if (!JustPlayed() || !PlayedGame().BonusOf) return {};
  const auto& gain = SceneData().CompleteResult->XpComputeResult;
  if (gain.XpGained == 0) return {};  // the puzzle was lost, or was already rewarded in another language

  int factor = SceneData().ExpDoubled ? 2 : 1;
  return PlayedGame().BonusOf(
      Result(),
      {.Config = GetService<Config::ConfigService>().Config().Puzzle, .Xp = gain.BonusXp * factor, .Factor = factor});
}

// Runs at load and again when the XP overlay closes, because a doubled reward changes the line.
void PuzzleCompleteScene::UpdateCustomData() { SetTextOrHide(*Parts.BonusText, Bonus().Line); }

Task<> PuzzleCompleteScene::WillAppear() {
  // Without a claim the page fades in, and the fade is detached so that this step doesn't wait for
  // it.
  if (!claimsXp_) {
    Parts.Fade->Enter().Detach();
    return Ready();
  }
  // With a claim the page is there at once. The footer stays away until Release lets it enter,
  // after the XP and a possible level-up dialog.
  Parts.Fade->SetAlpha(1);
  Parts.Footer->Hide();
  if (Result().Vitoria) Parts.ResultBanner->Celebrate();
  return Ready();
}

Task<> PuzzleCompleteScene::DidAppear() {
  CatchEarlyPresses(Parts.Footer->Owner());
  // The dialogs have one starting point per visit: here if there is nothing to claim, otherwise
  // the claim starts them when its XP has been shown.
  if (claimsXp_)
    ClaimXp();
  else
    Modals.CheckModalsToShow();
  return Ready();
}

Task<> PuzzleCompleteScene::WillDisappear() {
  Parts.Banner->SoftHideBanner();
  // The fade's task is returned and not detached, so whoever awaits this method also waits for the
  // page to fade out.
  return Parts.Fade->Exit();
}

void PuzzleCompleteScene::ClaimXp() {
  GetService<Tutorial::GameFlagsService>().GameCompleted();
  PuzzleCompleteAnalytics();
  // The state is a component of the scene's node and not a local, because its coroutine and the
  // overlay's callbacks use it after this method has returned.
  auto& claim = Owner().Add<PuzzleCompleteClaimXpState>(*this);
  claim.Run(claim.Execute());
}

void PuzzleCompleteScene::PuzzleCompleteAnalytics() {
  Analytics::PuzzleOutcome outcome{.TimeSpent = SceneData().TimeElapsed,
                                   .Language = Puzzle().Language,
                                   .PowerUpsUsed = SceneData().PowerUpsUsed,
                                   .Victory = Result().Vitoria,
                                   .PuzzlesCompleted = Result().Statistics->GamesPlayed,
                                   .GaveUp = SceneData().GaveUp};
  // A game can add its own counters to the outcome, which has to happen before the event is sent.
  if (auto addCounters = PlayedGame().AddCounters) addCounters(Result(), outcome);
  GetService<MirelAnalyticsService>().puzzle_complete(Puzzle(), outcome);
}

void PuzzleCompleteScene::Release() {
  Parts.Header->AllowInputs();
  Parts.Footer->Enter();
  Parts.Banner->Show();
  // One mission with a reward to collect is enough, and an empty list shows nothing. The check of
  // claimsXp_ keeps a later visit from announcing the same reward again.
  if (claimsXp_ && std::ranges::any_of(SceneData().CompleteResult->UpdatedFixedMissions, Missions::ToCollect))
    Parts.MissionTooltips->ShowFixedMissionTooltip();
}

void PuzzleCompleteScene::ClickNextPuzzle() {
  // As in OnBackToHomeClicked, the chain stops first, so that a card or dialog that finishes now
  // can't open another one while the player leaves.
  Modals.Stop();
  gameLoadManager_->RequestNextPuzzle(Puzzle(), OriginScreen::Complete, SceneData().DailyPuzzlesCompleted);
}

void PuzzleCompleteScene::OnBackToHomeClicked() {
  Modals.Stop();
  GetManager<SceneManager>().Pop();
}

Task<> PuzzleCompleteScene::OnShareClicked() {
  // The callback holds the two services and not the scene, so it doesn't depend on the screen
  // still being there.
  auto onShared = [&analytics = GetService<MirelAnalyticsService>(),
                   &missions = GetService<Missions::MissionsService>()] {
    analytics.share_button_click(Analytics::ShareOrigin::PuzzleComplete);
    missions.OnSharePuzzle();
  };
  auto text = ShareText(PlayedGame(), Result());
  auto loading = co_await Loading::Cover(GetApplication());
  co_await GetService<Share::ShareService>().ShareProfileGameplay(text, onShared, Puzzle().Type());
  loading->Hide();
}

}
