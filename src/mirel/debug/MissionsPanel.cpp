/*
 * Fills the dialog for missions and badges. Its upper part opens the collect dialog with a chosen
 * number of badges and made-up coins. Below, a detached task fetches the fixed missions and adds a
 * button for each, which asks DebugPlayerService to make that mission ready to collect.
 */
#include "mirel/debug/DebugPanel.h"
#include "mirel/debug/DebugPlayerService.h"
#include "mirel/debug/Panels.h"
#include "mirel/services/ads/AdService.h"
#include "mirel/widgets/missions/CollectBadgeModal.h"

namespace Mirel::Debug {

namespace {

using namespace Missions;

constexpr int MostBadges = 10;

// The coins are only shown, so collecting them changes no wallet.
void OpenCollectModal(DebugPanel& panel, int badgeCount) {
  // Missions without a badge are skipped, so the dialog can show fewer badges than were asked for.
  CollectBadgeContext context;
  for (const auto& mission : panel.Service<MissionsService>().Missions().FixedMissions())
    if (auto badge = Badge::Of(mission); badge && std::ssize(context.Badges) < badgeCount)
      context.Badges.push_back(*badge);
  context.Receivable = {.Valor = 99, .Multiplicador = 2, .IndiceOrigem = Wire::ReceivableSourceId::Mission};
  context.RewardedService =
      panel.Service<Ads::AdService>().GetDefaultPlacementService(Ads::DefaultRwdType::CoinExpMissionClaimAll);
  panel.Open(BadgeCollectAll(std::move(context)));
}

void AddCollectModalOpener(DebugPanel& panel) {
  auto& count = panel.AddField("BadgeCount", "Badges", "1");
  panel.AddMainButton("OpenCollectBadgeModal", "Show their dialog").SetClick([&] {
    // The field is corrected to the number that is used: "0" becomes 1, "25" becomes 10, and text
    // without a number becomes 1.
    int badges = std::clamp(NumberIn(count).value_or(1), 1, MostBadges);
    count.SetText(std::to_string(badges));
    OpenCollectModal(panel, badges);
  });
}

Task<> ForceToCollect(Ref<DebugPlayerService> player, Ref<ButtonController> button, Guid mission) {
  button->SetInteractable(false);
  auto response = co_await player->ForceMissionToCollect(mission);
  // A success leaves the button disabled, and a failure enables it for another try. The dialog may
  // have been closed during the call, hence the check.
  if (button) button->SetInteractable(response.Fail());
}

Task<> AddMissions(Ref<DebugPanel> panel) {
  Ref missions = panel->Service<MissionsService>();
  auto response = co_await missions->RequestFixedMissions();
  if (!panel) co_return;
  // There is no return here: after the complaint, the loop still lists the missions that the
  // service holds.
  if (response.Fail()) panel->Complain("The missions can't be fetched.");

  for (const auto& mission : missions->Missions().FixedMissions()) {
    auto& button = panel->AddButton("Force", mission.CurrentGoal.Name);
    // The id is copied, because `mission` is gone when the click comes.
    button.SetClick([panel, &button, id = mission.Achievement] {
      ForceToCollect(panel->Service<DebugPlayerService>(), button, id).Detach();
    });
    button.SetInteractable(mission.State == Wire::MissionState::InProgress);
  }
}

}

LegacyModalSceneData DebugMissions() {
  return Panel("DebugMissions", "Missions", [](DebugPanel& panel) {
    AddCollectModalOpener(panel);
    panel.AddText("Label", "Make a mission ready to collect:");
    panel.BeginScrolling(/*height=*/480);
    AddMissions(panel).Detach();
  });
}

}
