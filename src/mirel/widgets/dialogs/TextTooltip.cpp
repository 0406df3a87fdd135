/*
 * Builds a small bubble with a tip, fits it to its text and moves it sideways to stay on the
 * screen. Say does this first and then starts the show animation, which grows the tooltip from
 * nothing.
 */
#include "mirel/widgets/dialogs/TextTooltip.h"

#include "pelto/ui/TextController.h"
#include "platform/layout/Fitters.h"
#include "platform/motion/Animate.h"
#include "platform/scene/Canvas.h"

namespace Mirel::Dialogs {

namespace {

constexpr float Tip = 16, MostWidth = 330, Margin = 22;

}

const Template<TextTooltip> TextTooltipTemplate = [](Builder& ui) -> TextTooltip& {
  auto tooltip = ui.Pinned("Tooltip", Anchors::At(0.5f, 1), {0, 0}, {0, Tip});
  tooltip.Add<Canvas>(0, SortingLayer::TutorialOverlay).OverrideSorting(true);
  tooltip.Pinned("Tip", {}, {Tip, Tip}).Boxed("tooltip-tip").Here.Place.SetRotation(45);

  auto bubble = tooltip.Pinned("Bubble", Anchors::At(0.5f, 0), {MostWidth, 0}).Boxed("tooltip");
  bubble.Add<Column>(Column::Options{.Padding = Margins::Of(18, 12), .ExpandWidth = true});
  bubble.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  bubble.Text("small", "", {.Color = "paper", .Align = HorizontalAlignment::Center});
  auto& controller = tooltip.Add<TextTooltip>();
  controller.Bubble = bubble.Here;
  return controller;
};

void TextTooltip::Say(const Words& text) {
  // The text must be set before the width is measured.
  Bubble->FindBelow<TextController>()->SetText(text);
  Bubble->Place.SetSize({std::min(Layout::Wanted(*Bubble, Axis::Horizontal).Preferred, MostWidth), 0});

  // Near an edge of the screen the bubble lies beside its tip.
  auto& screen = FindAbove<Canvas>()->RootCanvas().Place();
  float tip = screen.FromWorld(Place().Position()).X;
  float room = (screen.Size().X - Bubble->Place.Size().X) / 2 - Margin;
  // With a screen 400 wide and a bubble of 330, room is 35 - 22 = 13. A tip at 150 gives 13 - 150
  // = -137: the bubble's center lands at 13 and its right edge at 178, 22 short of the edge at
  // 200.
  Bubble->Place.SetAnchoredPosition({std::clamp(tip, -room, room) - tip, 0});
  Show().Detach();
}

Task<> TextTooltip::InternalShow() {
  Place().SetScale(0);
  co_await Animate(*this).Scale(1, 0.2f).With(Ease::OutBack);
}

Task<> TextTooltip::InternalHide() { co_await Animate(*this).Scale(0, 0.2f); }

}
