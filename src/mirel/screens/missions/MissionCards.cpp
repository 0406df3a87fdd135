/*
 * Fills the mission cards with the data of a mission. Fixed and seasonal missions share the same
 * card parts and take their colour from the badge. A fixed card depends on whether its reward can
 * be collected, and a seasonal card on whether the mission is still running.
 */
#include "mirel/screens/missions/MissionCards.h"

#include "mirel/services/locale/NumberWords.h"
#include "mirel/widgets/missions/BadgeIconController.h"
#include "mirel/widgets/missions/CountdownTimerController.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Missions {

void MissionCardParts::RewardIcon::Set(int amount) {
  // A reward of 0 or less hides its chip.
  Chip->SetActive(amount > 0);
  Text->SetText(std::to_string(amount));
}

void MissionCardParts::SetProgress(const std::string& text, float progress, std::string_view color) {
  ProgressText->SetText(text);
  Bar->SetValue(progress);
  // The colour belongs to the bar's first child, so the bar must have one with a solid image.
  Bar->Owner().Children().front()->Find<DsImageSolid>()->SetColor(DsColorComponent(color));
}

void FixedMissionController::Init(const FixedMission& mission, Action onCollect) {
  const auto& goal = mission.CurrentGoal;
  auto badge = Badge::Of(mission);
  auto color = ColorOf(badge);
  bool ready = ToCollect(mission);

  // A mission may have no badge, and then the name ends after the hyphen.
  Owner().Name = "Mission-" + (badge ? badge->InternalName : "");
  Parts.Border->SetSolidPreset(ready ? "card-ready" : "card");
  Patch->SetColor(DsColorComponent(color + "-wash"));
  Parts.Rays->Owner().SetActive(ready);
  Parts.Rays->SetColor(DsColorComponent(color));
  Parts.Badge->Init(badge);
  Parts.Tag->SetLayout(badge);

  Parts.Name->SetText(goal.Name);
  Parts.Description->SetText(goal.Description);
  // With a value of 3 and a goal of 5 the text is "3/5". A mission that is ready gets the "ok"
  // colour instead of the badge's.
  Parts.SetProgress(fmt::format("{}/{}", mission.Value, goal.Value), Progress(mission), ready ? "ok" : color);
  Xp.Set(goal.Reward.Xp);
  Parts.Coins.Set(goal.Reward.Coins);
  // The click action is set in either case, but the button reacts only when there is something to
  // collect.
  CollectButton->SetInteractable(ready);
  CollectButton->SetClick(std::move(onCollect), /*force=*/true);
}

void SeasonalMissionController::Init(const SeasonalMission& mission, Action onEnd) {
  MissionId = mission.MissionId;
  // The card is filled first, which also shows or hides the timer. The countdown then starts only
  // for a mission that is still running.
  UpdateData(mission);
  if (IsOngoing(mission)) Timer->StartCountdown(Duration(mission), std::move(onEnd));
}

// Can be called again for new progress without restarting the countdown, because the end action is
// set only in `Init`.
void SeasonalMissionController::UpdateData(const SeasonalMission& mission) {
  auto badge = Badge::Of(mission);
  auto color = ColorOf(badge);
  Parts.Border->SetColor(DsColorComponent(color + "-wash"), DsColorComponent(color));
  Parts.Rays->Owner().SetActive(IsSpecial(mission));
  Parts.Rays->SetColor(DsColorComponent(color));
  Parts.Badge->Init(badge);
  Parts.Tag->SetLayout(badge);

  Parts.Name->SetText(mission.Name);
  Parts.Description->SetText(mission.Description);
  Parts.SetProgress(XpWords(mission.CurrentXp, mission.XpGoal), Progress(mission), color);
  Parts.Coins.Set(mission.Reward.Coins);

  CompletedContainer->SetActive(!IsOngoing(mission));
  Timer->Owner().SetActive(IsOngoing(mission));
  // A hidden timer would otherwise keep a countdown that no longer matters.
  if (!IsOngoing(mission)) Timer->StopCountdown();
}

}
