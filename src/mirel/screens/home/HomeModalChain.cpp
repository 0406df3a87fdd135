/*
 * Looks for the first dialog of the home page that is due, opens it and gives it a callback that
 * starts the search again from the top. The chain keeps no position of its own: what has been
 * shown must stop being due in the services or in the objects that the links ask. Dialogs that get
 * no such callback end the chain until Start runs again. Init must come before Start, because the
 * links reach the services through the stored scene.
 */
#include "mirel/screens/home/HomeModalChain.h"

#include "mirel/play/launching/GameLoadManager.h"
#include "mirel/screens/home/HomeTutorialController.h"
#include "mirel/screens/home/Notices.h"
#include "mirel/screens/home/PlayTestOfferSurveyModalController.h"
#include "mirel/services/account/SaveProgressIncentiveService.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/services/prizes/PrizeService.h"
#include "mirel/services/puzzle/PlayTestOfferService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/account/AccountModals.h"
#include "mirel/widgets/dialogs/PlayTestModals.h"
#include "mirel/widgets/flame/FlameRecoverModal.h"
#include "mirel/widgets/flame/UpdateFlameModalController.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/missions/FacebookGroupModal.h"
#include "mirel/widgets/missions/NewSeasonalMissionModal.h"
#include "mirel/widgets/rewards/LevelUpNewModal.h"
#include "mirel/widgets/rewards/PrizeClaimModalController.h"
#include "mirel/widgets/tabs/TabScene.h"

namespace Mirel::Home {

using Ads::DefaultRwdType;
using Analytics::MirelAnalyticsService;
using Coins::PrizeType, Coins::ReceivableSourceId;
using Flame::FlameService;

// Both refs must be filled before this call, since the scene is passed on to them here.
void HomeModalChain::Init(Tabs::TabScene& scene, Play::GameLoadManager& gameLoadManager) {
  scene_ = scene;
  gameLoadManager_ = gameLoadManager;
  HomeTutorial->Init(scene);
  UpdateFlameModal->Init(scene);
}

// The flame's data is handed over before the search, because the search may open the dialog that
// animates it.
void HomeModalChain::Start() {
  UpdateFlameModal->SetFlameAnimationData(scene_->GetService<FlameService>().GetFlameStateForAnimation());
  CheckModalsToShow();
}

void HomeModalChain::CheckModalsToShow() {
  // The order is the priority. With a prize and a new level both due, the first pass opens the
  // prize and stops. Its callback runs the list again from the top, and once no prize is left,
  // that pass reaches the level.
  static constexpr std::array links{
      &HomeModalChain::TryShowFlameRecoverModal,  //
      &HomeModalChain::TryShowPrizeCollectModal,  //
      &HomeModalChain::TryShowLevelUpModal,       //
      &HomeModalChain::TryShowMissionBadgeModal,  //
      &HomeModalChain::TryShowCoinCollectModal,   //
      &HomeModalChain::TryToShowFacebookGroup,    //
      &HomeModalChain::TryShowFlameModal,         //
      &HomeModalChain::TryShowNewSeasonalMissionModal,
      &HomeModalChain::TryShowGoToSocialModal,  //
      &HomeModalChain::TryToShowPlayTestOffer,  //
      &HomeModalChain::TryToShowPlayTestOfferSurvey,
      &HomeModalChain::TryToShowSaveProgressIncentive,
  };
  // The links after the one that returns true aren't asked in this pass, so their side effects,
  // such as using up the single attempt of the social dialog, wait until all links before them
  // have declined.
  for (auto link : links)
    if (std::invoke(link, this)) return;
}

bool HomeModalChain::TryShowFlameRecoverModal() {
  if (!scene_->GetService<FlameService>().ShouldShowFlameRecoverModal()) return false;
  // The first callback shows the changed flame before the chain continues, the second continues
  // directly.
  scene_->LegacyPushOverlay(Dialogs::FlameRecoverModal(*scene_, [this] { RecoverFlameFeedback(); }, GoOn()));
  return true;
}

bool HomeModalChain::TryShowPrizeCollectModal() {
  // Meta prizes come before Estrela prizes, and those before PlayTestFeedback prizes. The second
  // value is the ad placement offered along with the prize.
  static constexpr std::pair<PrizeType, std::optional<DefaultRwdType>> kinds[] = {
      {PrizeType::Meta, DefaultRwdType::CoinDaily},
      {PrizeType::Estrela, DefaultRwdType::CoinStar},
      {PrizeType::PlayTestFeedback, std::nullopt},
  };
  for (auto [type, placement] : kinds) {
    // One prize is taken in each pass. If there are several, the callback brings the search back
    // here for the next one.
    auto* prize = scene_->GetService<Coins::PrizeService>().GetFirstPrizeByType(type);
    if (!prize) continue;

    // Without a placement, as for PlayTestFeedback, the dialog gets a null RewardedService.
    auto doubling = placement ? scene_->GetService<Ads::AdService>().GetDefaultPlacementService(*placement) : nullptr;
    // OnClaimed only collects the badges that came with the prize. They are shown by
    // TryShowMissionBadgeModal in a later pass, which is why that link stands after this one.
    scene_->LegacyPushOverlay(Dialogs::PrizeClaim(
        {.Prize = *prize,
         .RewardedService = doubling,
         .Header = scene_->Header,
         .Callback = GoOn(),
         .OnClaimed = [this](const auto& gain) { missionBadges_.AddMissionBadgesToReceive(gain); }}));
    return true;
  }
  return false;
}

bool HomeModalChain::TryShowLevelUpModal() {
  if (!scene_->GetService<Levels::PlayerLevelService>().ShouldShowLevelUpModal()) return false;
  // The wallet action is separate from GoOn, so the dialog can refresh the header without starting
  // the next search.
  scene_->LegacyPushOverlay(Dialogs::LevelUpNew(*scene_, GoOn(), UpdateWallet()));
  return true;
}

bool HomeModalChain::TryShowMissionBadgeModal() { return missionBadges_.TryShowMissionBadgeModal(*scene_, GoOn()); }

bool HomeModalChain::TryShowCoinCollectModal() {
  auto* receivable = scene_->GetService<Coins::WalletService>().FirstNonLevelUpReceivable();
  if (!receivable) return false;
  // Coins from ClaimAllMissions are collected without a dialog. Returning true still stops the
  // current pass, because CollectCoinsSilent starts the search again itself when it is done.
  if (receivable->IndiceOrigem == ReceivableSourceId::ClaimAllMissions) {
    CollectCoinsSilent(*receivable).Detach();
    return true;
  }

  Dialogs::CoinUpdateModalContext grant{
      .Receivable = *receivable, .Callback = GoOn(), .UpdateWalletAction = UpdateWallet()};
  // Only coins from a single mission get a rewarded placement; for other sources the field keeps
  // its default.
  if (receivable->IndiceOrigem == ReceivableSourceId::Mission)
    grant.RewardedService =
        scene_->GetService<Ads::AdService>().GetDefaultPlacementService(DefaultRwdType::CoinFixedMission);
  scene_->LegacyPushOverlay(Dialogs::CoinUpdate(std::move(grant)));
  return true;
}

// The receivable is taken by value, because this coroutine goes on after its caller has returned
// and must not depend on the wallet's own entry.
Task<> HomeModalChain::CollectCoinsSilent(Coins::Receivable receivable) {
  auto& wallet = scene_->GetService<Coins::WalletService>();
  co_await Loading::LoadUntilDone(scene_->GetApplication(),
                                  [&] { return wallet.CollectCoins(receivable, /*useMultiplier=*/false); });
  scene_->Header->UpdateWalletHeader();
  CheckModalsToShow();
}

// The next dialogs aren't opened after this one.
bool HomeModalChain::TryToShowFacebookGroup() { return Missions::TryToShowFacebookGroup(*scene_, "home"); }

// The next dialogs aren't opened after this one.
bool HomeModalChain::TryShowFlameModal() {
  if (!UpdateFlameModal->ShouldShow()) return false;

  auto& flames = scene_->GetService<FlameService>();
  // The event is sent only if there is a state to report; the dialog opens in either case.
  if (auto flame = flames.GetFlameStateForAnimation())
    scene_->GetService<MirelAnalyticsService>().modal_streak_appeared(flame->Streak, flame->StartingState,
                                                                      flame->CurrentState);
  // The callback leads to the tutorial instead of GoOn, which is what ends the chain here.
  OpenFlameModal([this] { TryShowFlameTutorial(); });
  // The dialog received its data earlier, in Start or RecoverFlameFeedback, so the service is told
  // at once and not when the dialog closes.
  flames.SetAnimated();
  scene_->GetService<Account::SaveProgressIncentiveService>().OnStreakUpdate();
  return true;
}

bool HomeModalChain::TryToShowPlayTestOffer() {
  auto& offer = scene_->GetService<Puzzle::PlayTestOfferService>();
  if (!offer.ShouldShowPlayModal()) return false;
  // Accepting loads the puzzle and doesn't continue the chain; the other callback does. The puzzle
  // type is asked for at the click, not when the dialog opens.
  auto play = [this, &offer] {
    gameLoadManager_->RequestLoadPlayTestPuzzle(offer.GetPuzzleType(), OriginScreen::Home);
  };
  scene_->LegacyPushOverlay(Dialogs::PlayTestOfferModal(play, GoOn()));
  return true;
}

bool HomeModalChain::TryToShowPlayTestOfferSurvey() {
  if (!scene_->GetService<Puzzle::PlayTestOfferService>().ShouldShowSurveyModal()) return false;
  // The survey marks itself as answered before it runs GoOn, so the next pass already sees that
  // state.
  scene_->LegacyPushOverlay(PlayTestOfferSurveyModal(GoOn()));
  return true;
}

bool HomeModalChain::TryShowNewSeasonalMissionModal() {
  auto mission = scene_->GetService<Missions::MissionsService>().GetMissionToShowInModal();
  if (!mission) return false;
  // Captures its own ref to the scene instead of `this`, so it doesn't depend on the chain.
  // Changing the tab doesn't continue the search.
  auto openBadgesTab = [scene = scene_] { scene->GoTo(Tabs::TabSelect::Stickers).Detach(); };
  scene_->LegacyPushOverlay(Missions::NewSeasonalMission(*mission, openBadgesTab, GoOn()));
  return true;
}

// This dialog is considered only once for each tab scene. The next dialogs aren't opened after it.
bool HomeModalChain::TryShowGoToSocialModal() {
  // The mark is set before the other checks. A pass that fails on the missing Social button
  // therefore uses up the attempt too.
  if (std::exchange(scene_->TriedToShowGoToSocialModal, true)) return false;
  if (!scene_->TabBar->GetButton(Tabs::TabSelect::Social)) return false;
  if (!scene_->GetService<Tutorial::GameFlagsService>().CanShowGoToSocialModal()) return false;
  scene_->LegacyPushOverlay(GoToSocialModal([this] { scene_->GoToSocial(/*usedGoToSocialModal=*/true).Detach(); }));
  return true;
}

bool HomeModalChain::TryToShowSaveProgressIncentive() {
  if (!scene_->GetService<Account::SaveProgressIncentiveService>().ShouldShowModal()) return false;
  // As the last link it gets no callback: nothing would follow it.
  scene_->LegacyPushOverlay(Account::SaveAccountIncentive());
  return true;
}

// Runs after a recovery. The header and the flame dialog both get the new state, and the chain
// continues when that dialog closes, or at once if there is nothing to animate.
void HomeModalChain::RecoverFlameFeedback() {
  auto flame = scene_->GetService<FlameService>().GetFlameStateForAnimation();
  scene_->Header->UpdateFlame();
  UpdateFlameModal->SetFlameAnimationData(flame);
  if (!flame) return CheckModalsToShow();

  OpenFlameModal(GoOn());
}

// Removes the data when the dialog has closed, so that each change of the flame is shown only once.
void HomeModalChain::OpenFlameModal(Action closeModalCallback) {
  UpdateFlameModal->OpenUpdateFlameModal([this, closeModalCallback] {
    // The data must be gone before the callback runs, because GoOn searches again and would ask
    // the flame dialog once more.
    UpdateFlameModal->SetFlameAnimationData(std::nullopt);
    closeModalCallback();
  });
}

// If the tutorial isn't due, nothing happens and the chain stays ended.
void HomeModalChain::TryShowFlameTutorial() {
  if (HomeTutorial->IsFlameTutorialEnabled()) HomeTutorial->OpenFlameTutorial();
}

// The action holds `this`, so it may run only while this component exists.
Action HomeModalChain::GoOn() {
  return [this] { CheckModalsToShow(); };
}

Action HomeModalChain::UpdateWallet() {
  return [this] { scene_->Header->UpdateWalletHeader(); };
}

}
