/*
 * Shows mission tooltips in a column above the footer. Init makes a card for each mission in the
 * result, UpdateCurrentXp replaces their missions when the gain changes, and Animate starts all
 * cards at once. Play brings a card in, flies stars to its badge, sets AnimationComplete and
 * passes the gain to the bar, with Leave as the callback. ExecuteAfterAnimation waits for these
 * flags. The fixed tooltip is separate and leaves after a set time.
 */
#include "mirel/play/completion/MissionTooltips.h"

#include "mirel/services/locale/NumberWords.h"
#include "mirel/services/missions/PlayerMissions.h"
#include "mirel/widgets/controls/LevelBarVfx.h"
#include "mirel/widgets/missions/BadgeIconController.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/effects/GlintraUfoGenerator.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "platform/frame/Wait.h"
#include "platform/input/HitTest.h"
#include "platform/layout/Fitters.h"
#include "platform/motion/Animate.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Play {

using namespace Missions;

namespace {

constexpr int FlyingStars = 4;
constexpr float ShowInterval = 3;

Builder AddCard(Builder& ui, std::string name) {
  auto card = ui.Row({.Spacing = 14, .Padding = Margins::Of(16, 12), .Stretch = false});
  card.Named(std::move(name)).Boxed("card-ready").Here.SetActive(false);
  return card;
}

Task<> Enter(Ref<Node> card) {
  card->SetActive(true);
  // Set before the first wait, so the card doesn't flash up at full size.
  card->Place.SetScale(0);
  co_await Animate(card).Scale(1, 0.3f).With(Ease::OutBack);
}

Task<> Leave(Ref<Node> card) {
  co_await Animate(card).Scale(0, 0.2f);
  // The card may have been destroyed during the animation, so the reference is checked again.
  if (card) card->SetActive(false);
}

}

SeasonalMissionTooltipController& SeasonalMissionTooltipController::Add(Builder& ui) {
  auto card = AddCard(ui, "SeasonTooltip");
  auto& tooltip = card.Add<SeasonalMissionTooltipController>();
  tooltip.badge_ = BadgeIconController::Add(card, 80);
  auto lines = card.Column({.Width = 0, .Grow = 1, .Members = Align::Left});
  tooltip.name_ = lines.Text("strong", "");
  tooltip.description_ = lines.Text("small", "");
  auto row = lines.Row({.Spacing = 11, .Stretch = false});
  tooltip.progressBar_ = row.Progress("xp", 0, {.Height = 13, .Grow = 1}).Owner().Add<LevelBarVfx>();
  tooltip.progressText_ = row.Text("pill", "");
  return tooltip;
}

void SeasonalMissionTooltipController::FillInfo() {
  const auto& mission = Result.Mission;
  auto badge = Badge::Of(mission);
  auto color = IsOngoing(mission) ? ColorOf(badge) : "ok";
  Find<DsImageSolid>()->SetColor({}, DsColorComponent(color));
  badge_->Init(badge);
  name_->SetText(mission.Name);
  description_->SetText(mission.Description);
  progressBar_->SetXp(Progress(Result.PreviousXp, mission.XpGoal));
  SetProgressText(Result.PreviousXp);
}

void SeasonalMissionTooltipController::SetProgressText(int amount) {
  progressText_->SetText(XpWords(amount, Result.Mission.XpGoal));
}

Task<> SeasonalMissionTooltipController::Play() {
  Owner().SetActive(true);
  FillInfo();
  co_await Enter(Owner());
  co_await FlyUfos(StarUfo, progressText_->Owner(), badge_->Owner(), FlyingStars);

  SetProgressText(Result.Mission.CurrentXp);
  // Set before the bar gets its gain, so an action in WaitThen has to wait for the stars, but not
  // for the bar or for Leave.
  AnimationComplete = true;
  progressBar_->GainXp(Progress(Result.PreviousXp, Result.Mission.XpGoal), Progress(Result.Mission),
                       [this] { Run(Leave(Owner())); });
}

MissionTooltipContainerController& MissionTooltipContainerController::Add(Node& footer) {
  auto column = Builder(footer).Pinned("MissionTooltips", {{0, 1}, {1, 1}}, {});
  // The anchors lie on the footer's top edge and the pivot at the column's bottom, so the column
  // grows upward as cards appear.
  column.Here.Place.SetPivot({0, 0});
  column.Add<Column>(Column::Options{.Spacing = 8, .Padding = Margins::Of(22, 10), .ExpandWidth = true});
  column.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  // The column lies over the page, so it must let presses through to what is below.
  column.Add<CanvasGroup>().BlocksPointer = false;
  auto& container = column.Add<MissionTooltipContainerController>();

  auto card = AddCard(column, "MissionTooltip");
  card.Icon("gift", 52);
  auto lines = card.Column({.Width = 0, .Grow = 1, .Members = Align::Left});
  lines.Text("strong", TextKey::sticker_tooltip_title);
  lines.Text("small", TextKey::sticker_tooltip_subtitle);
  container.fixedTooltip_ = card.Here;
  return container;
}

void MissionTooltipContainerController::ShowFixedMissionTooltip() { Run(FlashFixedMissionTooltip()); }

Task<> MissionTooltipContainerController::FlashFixedMissionTooltip() {
  // Waits at least once, then checks about ten times a second until CanReach accepts the footer,
  // which is the column's parent.
  do co_await Seconds(0.1);
  while (!CanReach(*Owner().Parent()));
  co_await Enter(fixedTooltip_);
  co_await Seconds(ShowInterval);
  co_await Leave(fixedTooltip_);
}

void MissionTooltipContainerController::Init(const Wire::XpComputeResultModel& gain) {
  if (!gain.MissionsResult) return;
  Builder column(Owner());
  // Each call appends cards, so a second Init would show the missions twice.
  for (const auto& result : *gain.MissionsResult)
    tooltips_.emplace_back(SeasonalMissionTooltipController::Add(column))->Result = result;
}

// The bar still begins at the XP before the puzzle.
void MissionTooltipContainerController::UpdateCurrentXp(const Wire::XpComputeResultModel& gain) {
  // Missions are matched by Id, and one without a card is ignored. Play reads the current XP only
  // after the stars have flown, so an update that arrives before then still shows.
  if (!gain.MissionsResult) return;
  for (const auto& result : *gain.MissionsResult)
    for (auto& tooltip : tooltips_)
      if (tooltip->Result.Mission.Id == result.Mission.Id) tooltip->Result.Mission = result.Mission;
}

void MissionTooltipContainerController::Animate() {
  for (auto& tooltip : tooltips_) Run(tooltip->Play());
}

bool MissionTooltipContainerController::AnimationComplete() const {
  // This is also true without cards, so a result without missions holds nothing up.
  return std::ranges::all_of(tooltips_, [](auto& tooltip) { return tooltip->AnimationComplete; });
}

// If there are cards, Animate must be called as well, since only Play sets the flags that this
// waits for.
void MissionTooltipContainerController::ExecuteAfterAnimation(Action action) { Run(WaitThen(std::move(action))); }

// The action is taken by value because the coroutine can outlive the call that started it, and a
// reference could dangle after the first wait.
Task<> MissionTooltipContainerController::WaitThen(Action action) {
  while (!AnimationComplete()) co_await NextFrame();
  action();
}

}
