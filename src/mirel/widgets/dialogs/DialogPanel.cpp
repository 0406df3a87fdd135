/*
 * Supplies the pieces from which the dialog templates are put together. A template first makes a
 * card with DialogPanel or TallDialogPanel, whose column stacks what is added later. Messages,
 * icons and button rows join that column, while the close button and the toast are pinned to an
 * edge of the card. The functions return the new part, so that the template can keep a reference
 * or add to it.
 */
#include "mirel/widgets/dialogs/DialogPanel.h"

#include "mirel/widgets/controls/ButtonController.h"
#include "mirel/widgets/controls/FeedbackController.h"
#include "mirel/widgets/controls/Wendrils.h"
#include "mirel/widgets/dialogs/OverlayVfx.h"
#include "pelto/app/BackManager.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/ButtonKey.h"
#include "pelto/ui/TextController.h"
#include "platform/layout/Fitters.h"
#include "platform/ui/TextField.h"

namespace Mirel::Dialogs {

namespace {

// Leaves 510 - 2 * 33 = 444 for a message, which DialogMessage passes on as the maximum width.
constexpr float Width = 510, SideMargin = 33;

}

void AddScrim(Builder& window) {
  auto& scrim = window.Filling("Scrim").Boxed("scrim").Here;
  // The listener is looked up at the press, so a scrim without one above it does nothing.
  CloseWhenPressed(scrim, [&scrim] {
    if (auto* listener = scrim.FindAbove<IBackListener>()) listener->OnBackClick();
  });
}

Builder DialogPanel(Builder& ui) {
  auto panel = ui.Pinned("Panel", {}, {Width, 0}).Boxed("dialog");
  panel.Add<Column>(Column::Options{.Spacing = 11,
                                    .Padding = {.Left = SideMargin, .Right = SideMargin, .Top = 30, .Bottom = 36},
                                    .ChildAlignment = Align::Center,
                                    .ExpandWidth = true});
  // Only the height follows the contents; the width stays at Width.
  panel.Add<ContentFitter>(ContentFitter::Fit::Unchanged, ContentFitter::Fit::Preferred);
  return panel;
}

Builder TallDialogPanel(Builder& ui) {
  // The anchors span 84% of the parent's height, from 0.08 to 0.92, and the 0 adds nothing to it.
  // Both horizontal anchors are 0.5, so the card is centred and 540 wide. It needs no fitter,
  // because its height doesn't depend on the contents.
  auto panel = ui.Pinned("Panel", {.Min = {0.5f, 0.08f}, .Max = {0.5f, 0.92f}}, {540, 0}).Boxed("dialog");
  panel.Add<Column>(Column::Options{
      .Spacing = 12, .Padding = {.Left = 28, .Right = 28, .Top = 20, .Bottom = 24}, .ExpandWidth = true});
  return panel;
}

TextController& DialogMessage(Builder& panel, const Words& text) {
  // The inner column isn't stretched, so the text can take the narrower width that Wendrils
  // prefers.
  auto& message = panel.Column({.Stretch = false}).Text("body", text);
  message.Owner().Add<Wendrils>(Width - 2 * SideMargin);
  return message;
}

Builder DialogButtons(Builder& panel) { return panel.Row({.Spacing = 16, .Padding = {.Top = 16}}); }

ButtonController& AddCloseButton(Builder& panel) {
  // Anchored to the top right corner and moved 18 units inwards both ways.
  auto corner = panel.Pinned("Corner", Anchors::At(1, 1), {49, 49}, {-18, -18});
  // Escape presses this button, so a dialog that has it needs no other button with that key.
  return Clickable("Close", corner.Round("close"), {Key::Escape});
}

FeedbackController& AddToastBelow(Builder& panel) {
  // Starts 26 units under the bottom edge; the message is anchored by its top, so it grows
  // downwards.
  auto below = panel.Pinned("Below", Anchors::At(0.5f, 0), {}, {0, -26});
  return FeedbackController::Add(below, Anchors::At(0.5f, 1));
}

TextField& AddTextArea(Builder& panel, std::string name) {
  auto& field = panel.Field("", {.Height = 220});
  field.Owner().Name = std::move(name);
  field.MultiLine = true;
  // Applies to every text in the field, so that all of them start in the top left corner with the
  // same margin of 16.
  for (auto* text : field.Owner().FindAllBelow<DsText>()) {
    text->Place().Fill(16);
    text->SetTextAlignmentOptions({HorizontalAlignment::Left, VerticalAlignment::Top});
  }
  return field;
}

DialogIcon& DialogIcon::Add(Builder& panel, std::string_view icon, std::string_view color) {
  auto patch = panel.Row({.Height = 94, .Stretch = false}).Child("Patch", {83, 83}).Boxed("wash");
  // Must come before Set, which expects the image in the first child of the patch.
  patch.Icon(icon, 53);
  auto& both = patch.Add<DialogIcon>();
  both.Set(icon, color);
  return both;
}

void DialogIcon::Set(std::string_view icon, std::string_view color) {
  // One name gives two colours: "brand" paints the patch "brand-wash" and the icon "brand".
  Find<DsImageSolid>()->SetColor(DsColorComponent(std::string(color) + "-wash"));
  auto& image = *Owner().Children().front()->Find<DsImage>();
  image.SetSprite(DsImageComponent(icon));
  image.InheritInk(DsColorComponent(color));  // doesn't change icons that have their own colours
}

}
