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
  Ads::RewardedService RewardedService;  // doubles coins and XP, or is null
  bool IsClaimAll = false;

  Action ContinueAction;                         // called when the dialog has closed
  Action UpdateWalletAction, UpdateLevelAction;  // let coins and stars fly to the header before the dialog closes
  std::function<void(const Wire::XpComputeResultModel&)> OnExtraXp;
};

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
  Task<bool> ClaimExpExtra();  // returns false if the player has cancelled
  void OnCollectClicked();
  Task<> Collect(bool doubled);
  Task<> ClaimGold();
  void UpdateHeader() const;

  CollectBadgeContext context_;
  bool busy_ = false;  // coins and XP are being doubled or collected
  bool rewardWatched_ = false;
};

extern const Template<CollectBadgeNewModalController> CollectBadgeTemplate;

// Both functions set the title and the subtitle of the context.
LegacyModalSceneData BadgeCollectSingle(const FixedMission& claimed, CollectBadgeContext);
LegacyModalSceneData BadgeCollectAll(CollectBadgeContext);
LegacyModalSceneData BadgeCollectMission(const Badge&, Action continueAction);

}
