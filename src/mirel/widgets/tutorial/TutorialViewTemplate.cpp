/*
 * Builds the tutorial panel from top to bottom: head, picture, message, progress and buttons, over
 * a backdrop that covers the layer. Each helper adds one part and stores its controls in the view.
 * AddVideo later lays the video over the picture, using the same measures as the template, so a
 * change to the head or the padding must keep both in agreement.
 */
#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/Wendrils.h"
#include "mirel/widgets/dialogs/DialogPanel.h"
#include "mirel/widgets/dialogs/ModalVfx.h"
#include "mirel/widgets/tutorial/TutorialVideoPlayerController.h"
#include "mirel/widgets/tutorial/TutorialView.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/text/TextKeys.h"
#include "pelto/ui/TextController.h"
#include "platform/scene/Canvas.h"
#include "platform/ui/CanvasGroup.h"

namespace Mirel::Tutorial {

namespace {

// The picture is as wide as the panel without its margins: 534 - 2 * 22 = 490.
constexpr Vec2 PanelSize{534, 762}, PictureSize{490, 389};
constexpr float Margin = 22, HeadHeight = 90;
constexpr int BelowAlerts = -1;

void AddHead(Builder& panel, TutorialView& view) {
  auto head = panel.Row({.Height = HeadHeight, .Spacing = 14, .Padding = {.Bottom = 19}, .Stretch = false});
  auto patch = head.Child("Patch", {.Width = 71, .Height = 71}).Boxed("wash");
  patch.Icon("question", 49);
  view.Icon = patch.Add<Dialogs::DialogIcon>();

  auto lines = head.Column({.Grow = 1, .Members = Align::Left});
  view.Title = lines.Text("heading", "", {.Height = 37});
  view.Subtitle = lines.Text("body", "", {.Height = 28});
  view.CloseButton = Clickable("Close", head.Round("close"), {Key::Escape});
}

void AddMessage(Builder& panel, TutorialView& view) {
  // Grows into the height that the parts of fixed size and the buttons leave over, so a long
  // message doesn't move the picture.
  auto room = panel.Column({.Grow = 1, .Padding = Margins::Of(0, 6), .Stretch = false});
  view.Message = room.Text("strong", "");
  view.Message->Owner().Name = "Message";
  view.Message->Owner().Add<Wendrils>(PictureSize.X - 16);
}

void AddProgress(Builder& panel, TutorialView& view) {
  auto row = panel.Row({.Height = 24, .Spacing = 8, .Padding = Margins::Of(2, 0), .Stretch = false});
  view.Progress = row.Here;
  view.Pips = row.Row({.Grow = 1, .Spacing = 6, .Stretch = false}).Here;
  view.StepText = row.Text("small", "", {.Align = HorizontalAlignment::Right, .Width = 40});
  view.StepText->Owner().Name = "StepCounter";
}

void AddButtons(Builder& panel, TutorialView& view) {
  auto row = panel.Row({.Spacing = 13, .Padding = {.Top = 14}});
  view.PreviousButton = Clickable("Previous", row.Button("Ghost", {.Icon = "back", .Width = 83}), {Key::Left});

  auto& next = row.Button("Primary", {.Text = TextKey::tutorial_next_step, .Grow = 1});
  Builder(next.Face()).Icon("next", 26);
  // Enter is shared with the play button, which works because ShowStep has only one of the two
  // active. The right arrow belongs to this one alone, so paging on can't press play on the last
  // step.
  view.NextButton = Clickable("Next", next, {Key::Enter, Key::Right});
  view.PlayButton = Clickable(
      "Play", row.Button("Primary", {.Text = TextKey::tutorial_ready_to_play_button, .Grow = 1}), {Key::Enter});
}

}

TutorialVideoPlayerController& TutorialView::AddVideo() {
  // The video goes into the modal and not into the panel, so that it can grow to the whole screen.
  Builder modal(ModalVfx->Owner());
  // Measured from the middle of the panel: 381 - 22 - 90 - 389 = -120. The top is then at -120 +
  // 389 = 269, just below the head.
  float bottom = PanelSize.Y / 2 - Margin - HeadHeight - PictureSize.Y;
  return TutorialVideoPlayerController::Add(modal, {-PictureSize.X / 2, bottom, PictureSize.X, PictureSize.Y});
}

const Template<TutorialView> TutorialViewTemplate = [](Builder& ui) -> TutorialView& {
  auto layer = ui.Filling("Tutorial");
  layer.Add<Canvas>(BelowAlerts, SortingLayer::TutorialOverlay).OverrideSorting(true);
  auto& view = layer.Add<TutorialView>();

  // Comes before the modal, so that it lies behind the panel and gets the presses beside it.
  auto backdrop = layer.Filling("Backdrop").Boxed("scrim");
  view.Backdrop = backdrop.Add<CanvasGroup>();
  view.OverlayClickArea = backdrop.Add<Button>();

  auto modal = layer.Filling("Modal");
  view.ModalCanvasGroup = modal.Add<CanvasGroup>();
  view.ModalVfx = modal.Add<Dialogs::ModalVfx>();

  auto panel = modal.Pinned("Panel", {}, PanelSize).Boxed("dialog");
  Margins padding{.Left = Margin, .Right = Margin, .Top = Margin, .Bottom = 29};
  panel.Add<Column>(Column::Options{.Padding = padding, .ExpandWidth = true});
  AddHead(panel, view);
  // Only the height is given. The width comes from the column, which stretches its members between
  // the margins.
  view.PictureGround = panel.Child("Picture", {.Height = PictureSize.Y}).Add<DsImageSolid>("picture");
  AddMessage(panel, view);
  AddProgress(panel, view);
  AddButtons(panel, view);
  return view;
};

}
