/*
 * Declares the page that lists missions and collects their rewards. The template fills Parts,
 * OnInit connects the buttons and fetches missions where needed, and OnShow begins to follow the
 * service. A claim leaves its completed missions in missionBadgeModal_ until the modals before
 * them are done.
 */
#pragma once
#include "mirel/widgets/coins/ShopPromoCodeController.h"
#include "mirel/widgets/missions/BadgeModalCallerController.h"
#include "mirel/widgets/missions/CollectBadgeModal.h"
#include "mirel/widgets/tabs/Tab.h"

namespace Wire {
struct PromoCodeResultModel;
}

namespace Mirel::Missions {

class GroupCardController;
class MissionsScrollController;

// After a claim the page shows the rewards one after the other: badges, a new level, and completed missions.
class MissionsTabController : public Tabs::TabPage {
public:
  TabPageIdentifier Identifier() const override { return TabPageIdentifier::Achievements; }

  void Describe(const PlayerMissions&);

  struct {
    Ref<Node> ClaimAllRow;
    Ref<ButtonController> ClaimAllButton;
    Ref<GroupCardController> GroupCard;
    Ref<ShopPromoCodeController> PromoCode;
    Ref<MissionsScrollController> List;
  } Parts;

protected:
  Task<> OnInit() override;
  Task<> OnShow() override;

private:
  MissionsService& Service() const;
  void SetupGroupCard();
  void OnClickPromoCode(const Wire::PromoCodeResultModel&);

  Task<> CollectReward(FixedMission);
  Task<> OnClickClaimAll();
  CollectBadgeContext RewardsOf(const ClaimResult&, Ads::DefaultRwdType, Wire::ReceivableSourceId);
  void TryShowLevelUpModal();
  void TryShowSeasonalBadgeModal();

  BadgeModalCallerController missionBadgeModal_;
  // Starts as done, because a click begins a claim only if the last one is done.
  Task<> claiming_ = Ready();
};

extern const Template<MissionsTabController> MissionsTabTemplate;

}
