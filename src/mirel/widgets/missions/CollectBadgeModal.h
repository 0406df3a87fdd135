#pragma once
#include "mirel/services/ads/Placements.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/widgets/dialogs/BaseLegacyModal.h"
#include "mirel/widgets/rewards/CollectibleOverlayView.h"

namespace Mirel::Missions {

struct CollectBadgeContext {
  Words Title, Subtitle;
  std::vector<Badge> Badges;
  std::optional<Wire::XpComputeResultModel> XpResult;
  std::optional<Wire::ReceivableModel> Receivable;
  Ads::RewardedService RewardedService;  // doubles coins and XP; may be null
  bool IsClaimAll = false;

  Action ContinueAction;                         // runs when the dialog is gone
  Action UpdateWalletAction, UpdateLevelAction;  // let coins and stars fly to the header, just before that
  std::function<void(const Wire::XpComputeResultModel&)> OnExtraXp;
};

// Hands over badges, with the coins and XP of their missions.
class CollectBadgeNewModalController : public Dialogs::BaseLegacyModal {
public:
  static constexpr int MaxBadgesToShow = 5;

  void Init(CollectBadgeContext);
  void Describe(CollectBadgeContext, bool showDouble);
  void DidShow() override { View->PlayIntro(); }

  Ref<Dialogs::CollectibleOverlayView> View;

private:
  int CoinTotal() const { return context_.Receivable ? context_.Receivable->Valor : 0; }
  int ExperienceTotal() const { return context_.XpResult ? context_.XpResult->XpGained : 0; }
  bool CanDouble() const;
  bool CanShowLevelUpTag() const;
  void AddBadges();

  void WatchRewarded();
  Task<> Double();
  Task<bool> ClaimExpExtra();  // false if the player gave up
  void OnCollectClicked();
  Task<> Collect(bool doubled);
  Task<> ClaimGold();
  void UpdateHeader() const;

  CollectBadgeContext context_;
  bool busy_ = false;  // with doubling or collecting
  bool rewardWatched_ = false;
};

extern const Template<CollectBadgeNewModalController> CollectBadgeTemplate;

// For one claimed mission, and for all of them at once. Both fill in the title and the subtitle.
LegacyModalSceneData BadgeCollectSingle(const FixedMission& claimed, CollectBadgeContext);
LegacyModalSceneData BadgeCollectAll(CollectBadgeContext);

// For a badge without coins or XP.
LegacyModalSceneData BadgeCollectMission(const Badge&, Action continueAction);

}
