/*
 * Builds the tooltip in its hidden state. The controller sits on the outer node, which isn't
 * switched off here, while the inner node that Show activates holds the click area, the keys and
 * the balloon.
 */
#include "mirel/widgets/header/HeaderController.h"
#include "mirel/widgets/header/StatisticsTooltipController.h"
#include "pelto/ui/ProgressBar.h"
#include "pelto/ui/RaycastTarget.h"
#include "pelto/ui/TextController.h"
#include "platform/input/KeyboardShortcuts.h"
#include "platform/layout/Fitters.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel {

const Template<StatisticsTooltipController> StatisticsTooltipTemplate =
    [](Builder& ui) -> StatisticsTooltipController& {
  auto place = ui.Filling("Statistics");
  auto& tooltip = place.Add<StatisticsTooltipController>();
  auto& parts = tooltip.Parts;

  auto all = place.Filling("StatisticsTooltip");
  all.Here.SetActive(false);
  parts.All = all.Add<CanvasGroup>();
  parts.All->SetAlpha(0);
  parts.ClickArea = all.Add<Button>();
  parts.Keys = all.Add<KeyboardShortcuts>();
  auto belowHeader = all.Filling("ClickArea");
  // Leaves the upper 84 units free, so that the header still receives presses while the tooltip is
  // shown.
  belowHeader.Here.Place.SetOffsetMax({0, -HeaderController::Height});
  belowHeader.Add<RaycastTarget>();

  auto balloon = belowHeader.Pinned("Balloon", Anchors::At(0.5f, 1), {490, 0}, {0, -6}).Boxed("dialog");
  balloon.Add<Row>(Row::Options{.Spacing = 16, .Padding = Margins::Of(22, 20), .ChildAlignment = Align::Center});
  // The width stays at 490, and the height, given as 0, grows to fit the text and the bar.
  balloon.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  balloon.Icon("people", 44, "brand");
  auto lines = balloon.Column({.Grow = 1, .Spacing = 9, .Members = Align::Left});
  parts.Text = lines.Text("card", "");
  parts.Bar = lines.Progress("brand", 0, {.Height = 12});
  // A group of its own lets the bar fade in 0.05 seconds after the balloon.
  parts.BarGroup = parts.Bar->Owner().Add<CanvasGroup>();
  parts.BarGroup->SetAlpha(0);
  return tooltip;
};

}
