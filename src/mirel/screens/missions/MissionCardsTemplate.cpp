/*
 * Builds the node trees of the two mission cards and hands the controllers the nodes they fill
 * later. Names, descriptions and amounts start out empty, and the progress at 0. Both templates
 * add the controller first and then pass its Parts to the same helpers, so the cards share their
 * badge, texts, progress and coin reward. They differ in the arrangement, in the fixed card's XP
 * and button, and in the seasonal card's countdown and completed mark.
 */
#include "mirel/screens/missions/MissionCards.h"
#include "mirel/widgets/missions/BadgeIconController.h"
#include "mirel/widgets/missions/CountdownTimerController.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/TextController.h"
#include "platform/ui/CanvasGroup.h"
#include "platform/ui/Mask.h"

namespace Mirel::Missions {

namespace {

constexpr float PatchWidth = 164;

// The rays are 300 wide but the patch only 164, so the mask cuts off what sticks out. The alpha of
// 0.3 belongs to the window around the rays. The badge is added to the patch instead, so it is
// neither cut nor faded.
void AddBadge(Builder& patch, MissionCardParts& parts) {
  auto window = patch.Filling("Light", 3);
  window.Add<Mask>();
  window.Add<CanvasGroup>().SetAlpha(0.3f);
  parts.Rays = window.Pinned("Rays", {}, {300, 300}).Add<DsImage>("rays");
  parts.Badge = BadgeIconController::Add(patch, 131);
}

void AddTexts(Builder& column, MissionCardParts& parts) {
  parts.Name = column.Text("heading", "", {.Align = HorizontalAlignment::Left, .Height = 36});
  parts.Description = column.Text("small", "", {.Align = HorizontalAlignment::Left});
}

void AddProgress(Builder& row, MissionCardParts& parts) {
  parts.Bar = row.Progress("xp", 0, {.Height = 13, .Grow = 1});
  parts.Bar->Find<DsImageSolid>()->SetColor(DsColorComponent("off"));
  parts.ProgressText = row.Text("pill", "");
  parts.ProgressText->Owner().Name = "Amount";
}

// Chip is the node around the icon and the number, so hiding it takes both away.
MissionCardParts::RewardIcon AddReward(Builder& row, std::string_view icon) {
  auto chip = row.Row({.Spacing = 5, .Stretch = false});
  chip.Icon(icon, 27);
  return {chip.Here, chip.Text("card", "")};
}

}

const Template<FixedMissionController> FixedMissionTemplate = [](Builder& ui) -> auto& {
  auto row = ui.Row({.Spacing = 17, .Padding = Margins::All(10)}).Boxed("card");
  auto& card = row.Add<FixedMissionController>();
  auto& parts = card.Parts;
  // The lookup comes before the patch is added, which has a DsImageSolid of its own.
  parts.Border = *row.Here.Find<DsImageSolid>();

  auto patch = row.Column({.Width = PatchWidth, .Spacing = 8, .Stretch = false}).Boxed("badge-patch");
  card.Patch = *patch.Here.Find<DsImageSolid>();
  AddBadge(patch, parts);
  parts.Tag = BadgeTagController::Add(patch);

  auto column = row.Column({.Width = 0, .Grow = 1, .Padding = {.Right = 8, .Top = 6, .Bottom = 8}});
  AddTexts(column, parts);
  column.Gap();
  auto progress = column.Row({.Height = 44, .Spacing = 11, .Stretch = false});
  AddProgress(progress, parts);
  column.Child("Line", {.Height = 2}).Boxed("plain", "line");

  auto foot = column.Row({.Spacing = 14, .Padding = {.Top = 12}, .Stretch = false});
  card.Xp = AddReward(foot, "star");
  parts.Coins = AddReward(foot, "coin");
  foot.Gap();
  card.CollectButton = Clickable("Claim", foot.Button("Ready", {.Text = TextKey::stickers_card_collect, .Height = 50}));
  return card;
};

const Template<SeasonalMissionController> SeasonalMissionTemplate = [](Builder& ui) -> auto& {
  // The padding takes 20 of the 216, the spacing 4 and the foot 47, which leaves 145 for the top
  // row, the one that grows.
  auto column = ui.Column({.Height = 216, .Spacing = 4, .Padding = Margins::All(10)}).Named("Season").Boxed("card");
  auto& card = column.Add<SeasonalMissionController>();
  auto& parts = card.Parts;
  parts.Border = *column.Here.Find<DsImageSolid>();

  auto top = column.Row({.Grow = 1, .Spacing = 17});
  auto patch = top.Column({.Width = PatchWidth, .Stretch = false});
  AddBadge(patch, parts);
  auto texts = top.Column({.Width = 0, .Grow = 1, .Spacing = 2, .Padding = {.Right = 8}});
  auto head = texts.Row({.Height = 38, .Stretch = false});
  parts.Tag = BadgeTagController::Add(head);
  head.Gap();
  card.Timer = CountdownTimerController::Add(head);
  // The check and the word share one node, so that the controller can show or hide them together.
  auto done = head.Row({.Spacing = 5, .Stretch = false}).Named("Completed");
  done.Icon("check", 21, "ok");
  done.Text("pill", TextKey::seasonal_achievement_card_completed, {.Color = "ok"});
  card.CompletedContainer = done.Here;
  AddTexts(texts, parts);

  auto foot = column.Row({.Height = 47, .Spacing = 12, .Padding = Margins::Of(13, 0), .Stretch = false});
  foot.Boxed("badge-patch", "card");
  AddProgress(foot, parts);
  foot.Child("Line", {2, 24}).Boxed("plain", "line");
  parts.Coins = AddReward(foot, "coin");
  return card;
};

}
