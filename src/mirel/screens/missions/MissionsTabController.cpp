/*
 * Runs the page where the player collects the rewards of fixed missions, one by one or all at
 * once. Missions come from MissionsService, and Describe brings them to the claim button and the
 * list. A claim goes through the loading overlay, then RewardsOf turns the answer into the context
 * of the badge modal. From there callbacks lead on: ContinueAction to the level modal, that one to
 * the modals for completed missions, and the last step shows the banner again. claiming_ lets one
 * claim run at a time.
 */
#include "mirel/screens/missions/MissionsTabController.h"

#include "mirel/screens/missions/MissionsScrollController.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/coins/WalletService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/widgets/ads/BaseBannerController.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/missions/GroupCardController.h"
#include "mirel/widgets/missions/NewSeasonalMissionModal.h"
#include "mirel/widgets/rewards/LevelUpNewModal.h"
#include "mirel/widgets/tabs/TabScene.h"
#include "pelto/text/TextKeys.h"
#include "wire/Prizes.h"

namespace Mirel::Missions {

using Ads::DefaultRwdType, Analytics::MirelAnalyticsService, Wire::ReceivableSourceId;

MissionsService& MissionsTabController::Service() const { return Scene().GetService<MissionsService>(); }

Task<> MissionsTabController::OnInit() {
  auto& service = Service();
  if (!service.PlayerSawMissionsOnboarding()) {
    service.ViewAllMissions();
    service.EnableMissions();
  }
  Parts.ClaimAllButton->SetClick([this] {
    // Both kinds of claim share claiming_, so a click during a running claim is dropped. The task
    // ends when the badge modal is pushed or the page is gone.
    if (claiming_.Done()) claiming_ = OnClickClaimAll();
  });
  Parts.List->OnCollect = [this](FixedMission mission) {
    if (claiming_.Done()) claiming_ = CollectReward(std::move(mission));
  };
  SetupGroupCard();
  Parts.PromoCode->Init(Scene(), [this](const Wire::PromoCodeResultModel& result) { OnClickPromoCode(result); });

  auto hasEnded = [](const SeasonalMission& mission) { return Duration(mission) <= TimeSpan::Zero; };
  // Missions are fetched if that was never done before or if a seasonal mission has run out. With
  // one mission at two hours and one at zero, the second is enough for a request.
  if (service.RequestedFixedMissionsOnce() && std::ranges::none_of(service.Missions().SeasonalMissions(), hasEnded))
    co_return;
  co_await Loading::LoadUntilDone(Scene().GetApplication(), [&service] { return service.RequestFixedMissions(); });
}

Task<> MissionsTabController::OnShow() {
  Service().OnMissionsUpdated.Subscribe(*this, [this] { Describe(Service().Missions()); });
  // The event only tells of later changes, so the page first shows what the service has now.
  Describe(Service().Missions());
  return Ready();
}

// The button that claims everything is there for two rewards or more. A single one is collected on its card.
void MissionsTabController::Describe(const PlayerMissions& missions) {
  int waiting = missions.CountToCollect();
  Parts.ClaimAllRow->SetActive(waiting > 1);
  Parts.ClaimAllButton->SetLabel(Filled(TextKey::claim_all_button, waiting));
  Parts.List->UpdateData(missions);
}

void MissionsTabController::SetupGroupCard() {
  auto& card = *Parts.GroupCard;
  card.Init(Scene());
  card.Owner().SetActive(!card.HasJoined());
  card.Joining.Subscribe(
      *this, [this] { Scene().GetService<MirelAnalyticsService>().MissionsTabCardClicked("facebook_group"); });
  // The group card is in the head of the list, so Refresh must follow when it is hidden.
  card.Joined.Subscribe(*this, [this] {
    Scene().Banner->HideBanner();
    Parts.GroupCard->Owner().SetActive(false);
    Parts.List->Refresh();
  });
  card.BadgeCollected.Subscribe(*this, [this] { Scene().Banner->Show(); });
}

void MissionsTabController::OnClickPromoCode(const Wire::PromoCodeResultModel& result) {
  if (!result.RedeemedMission) return;
  // The start is reported first, so that Describe reads the missions after it.
  Service().ReportStart(*result.RedeemedMission);
  Describe(Service().Missions());
  Scene().LegacyPushOverlay(NewSeasonalMission(*result.RedeemedMission, /*onClickBegin=*/{}, /*onClickClose=*/{}));
}

Task<> MissionsTabController::CollectReward(FixedMission mission) {
  Scene().GetService<MirelAnalyticsService>().card_missions_clicked();
  // The request holds the service and a copy of the mission, not the page, which can go away
  // during the loading.
  auto request = [&service = Service(), mission] { return service.ClaimFixedMission(mission); };
  auto claim = co_await Loading::ShowLoading(Scene().GetApplication(), request);
  if (Gone()) co_return;

  auto rewards = RewardsOf(claim.Data, DefaultRwdType::CoinExpMission, ReceivableSourceId::Mission);
  Scene().LegacyPushOverlay(BadgeCollectSingle(mission, std::move(rewards)));
}

Task<> MissionsTabController::OnClickClaimAll() {
  auto request = [&service = Service()] { return service.ClaimAllFixedMissions(); };
  auto claim = co_await Loading::ShowLoading(Scene().GetApplication(), request);
  if (Gone()) co_return;

  // The banner comes back in TryShowSeasonalBadgeModal, after the last modal.
  Scene().Banner->HideBanner();
  auto rewards = RewardsOf(claim.Data, DefaultRwdType::CoinExpMissionClaimAll, ReceivableSourceId::ClaimAllMissions);
  Scene().LegacyPushOverlay(BadgeCollectAll(std::move(rewards)));
}

// The missions that this claim completed are handed to missionBadgeModal_ now but shown at the end
// of the chain. XP gained later, inside the badge modal, is added through OnExtraXp. If no
// receivable has the given source, Receivable stays as it was made.
CollectBadgeContext MissionsTabController::RewardsOf(const ClaimResult& claim, DefaultRwdType placement,
                                                     ReceivableSourceId source) {
  missionBadgeModal_.AddMissionBadgesToReceive(claim.XpComputeResult);
  CollectBadgeContext rewards{
      .Badges = claim.Badges,
      .XpResult = claim.XpComputeResult,
      .RewardedService = Scene().GetService<Ads::AdService>().GetDefaultPlacementService(placement),
      .ContinueAction = [this] { TryShowLevelUpModal(); },
      .UpdateWalletAction = [this] { Scene().Header->UpdateWalletHeader(); },
      .UpdateLevelAction = [this] { Scene().Header->UpdateLevelHeader(/*playExpAnimation=*/true); },
      .OnExtraXp =
          [this](const Wire::XpComputeResultModel& gain) { missionBadgeModal_.AddMissionBadgesToReceive(gain); },
  };
  // If there are several receivables of this kind, the last one belongs to this claim.
  for (const auto& receivable : Scene().GetService<Coins::WalletService>().Receivables())
    if (receivable.IndiceOrigem == source) rewards.Receivable = receivable;
  return rewards;
}

// Comes after the badge modal. The header is set to the level without the animation, whether or
// not a level modal follows. If none is due, the chain goes straight on.
void MissionsTabController::TryShowLevelUpModal() {
  auto& scene = Scene();
  auto& levels = scene.GetService<Levels::PlayerLevelService>();
  scene.Header->UpdateLevelHeader(/*playExpAnimation=*/false);
  if (!levels.ShouldShowLevelUpModal()) return TryShowSeasonalBadgeModal();

  scene.GetService<MirelAnalyticsService>().player_level_up(levels.CurrentPlayerLevel()->Level);
  auto updateWallet = [header = scene.Header] { header->UpdateWalletHeader(); };
  scene.LegacyPushOverlay(Dialogs::LevelUpNew(scene, [this] { TryShowSeasonalBadgeModal(); }, updateWallet));
}

// Calls itself through the modal's callback until there is nothing left to show. If two modals are
// due, the third call finds none and shows the banner.
void MissionsTabController::TryShowSeasonalBadgeModal() {
  if (missionBadgeModal_.TryShowMissionBadgeModal(Scene(), [this] { TryShowSeasonalBadgeModal(); })) return;
  Scene().Banner->Show();
}

const Template<MissionsTabController> MissionsTabTemplate = [](Builder& ui) -> auto& {
  auto page = ui.Filling("MissionsPage");
  page.Add<Column>(Column::Options{.Padding = Margins::Of(22, 0), .ExpandWidth = true});
  auto& tab = page.Add<MissionsTabController>();
  auto& parts = tab.Parts;

  auto row = page.Row({.Spacing = 9, .Padding = {.Bottom = 16}, .Stretch = false});
  parts.ClaimAllRow = row.Here;
  row.Icon("gift", 40);
  row.Text("strong", TextKey::modal_collect_new_achievements_title, {.Align = HorizontalAlignment::Left, .Grow = 1});
  parts.ClaimAllButton =
      Clickable("ClaimAll", row.Button("Primary", {.Text = TextKey::stickers_card_collect, .Height = 52}));

  parts.List = MissionsScrollController::Add(page);
  // Head and Foot are there only after the list was added. The group card goes into the head
  // before the seasonal cards, so it stays above them.
  parts.GroupCard = GroupCardTemplate.Under(*parts.List->Head);
  parts.PromoCode = ShopPromoCodeTemplate.Under(*parts.List->Foot);
  return tab;
};

}
