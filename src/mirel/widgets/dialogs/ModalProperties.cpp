/*
 * Applies a listed style to a modal view. SetStyle shows or hides the areas and buttons, resizes
 * the view, and then divides the space between title and buttons. The message or the custom
 * content gets that space alone, or the message shares it with one second area. The sizes must be
 * set before the space is shared, because the halves are computed from the measured height.
 */
#include "mirel/widgets/dialogs/ModalProperties.h"

namespace Mirel::Dialogs {

namespace {

// The gap to the title and the buttons, and the gap on each side of the line between two areas.
constexpr float Gap = 10, HalfSplit = 7;

void ShowAreas(const ModalStyle& style, ModalView& view) {
  view.CloseButton->SetActive(style.EnableCloseButton);
  view.TitleContainer->SetActive(style.EnableTitle);
  view.MessageContainer->SetActive(style.EnableMessage);
  view.WarningContainer->SetActive(style.EnableWarning);
  view.WarningIconContainer->SetActive(style.EnableWarningIcon);
  view.CustomContentObject->SetActive(style.EnableCustomContent);
}

void ShowButtons(ModalButtonStyle buttons, ModalView& view) {
  if (buttons == ModalButtonStyle::Unknown) return;
  // One button means the call to action alone; two means Cancel and Confirm in its place.
  bool two = buttons == ModalButtonStyle::TwoButtons;
  view.CallToActionButtonView->SetActive(!two);
  view.CancelButtonView->SetActive(two);
  view.ConfirmButtonView->SetActive(two);
}

// A view that is stretched in one direction keeps its size in that direction.
void Resize(Vec2 wanted, Place& place) {
  auto [min, max] = place.Anchors();
  Vec2 size = place.SizeDelta();
  // Equal anchors mean a fixed size on that axis. With anchors from 0 to 1 in X and 0.5 to 0.5 in
  // Y, only the height is set.
  if (min.X == max.X) size.X = wanted.X;
  if (min.Y == max.Y) size.Y = wanted.Y;
  place.SetSizeDelta(size);
}

// The message comes first if both areas are enabled. A style with neither throws, so each style in
// the list needs at least one of them.
Place& MainArea(const ModalStyle& style, ModalView& view) {
  if (style.EnableMessage) return view.MessageContainer->Place;
  if (style.EnableCustomContent) return view.CustomContentContainer->Place;
  throw std::logic_error("Trying to use a style without message nor custom container enabled!");
}

void Stretch(Place& area, Vec2 offsetMin, Vec2 offsetMax) {
  // Set first, because the offsets count from the anchors: the minimum from the parent's lower
  // left corner, the maximum from its upper right.
  area.SetAnchors(Anchors::Fill());
  area.SetOffsetMin(offsetMin);
  area.SetOffsetMax(offsetMax);
}

void ShareRoom(const ModalStyle& style, ModalView& view) {
  auto &title = view.TitleContainer->Place, &buttons = view.ButtonsContainer->Place;
  auto aboveButtons = [&](float gap) {
    return Vec2{title.OffsetMin().X, buttons.OffsetMin().Y + buttons.Area().Max().Y + gap};
  };
  Vec2 top = title.OffsetMax();
  // With an OffsetMax of -20 and an Area Y of -60, the main area begins at -90, which is 10 below
  // the title. Without a title it begins at the title's own upper edge.
  if (style.EnableTitle) top.Y += title.Area().Y - Gap;
  auto& main = MainArea(style, view);
  Stretch(main, aboveButtons(Gap), top);

  bool warns = style.EnableWarning || style.EnableWarningIcon;
  // The space is split only if a message is followed by custom content or a warning.
  if (!style.EnableMessage || !(style.EnableCustomContent || warns)) return;
  // Measured after Stretch, so this is the whole space. For 200, the message keeps the upper 93
  // and the second area begins 107 below the top, which leaves 14 between them.
  float height = main.Size().Y;
  main.SetOffsetMin(main.OffsetMin() + Vec2{0, height / 2 + HalfSplit});

  // Only one area gets the lower half: custom content goes before the warning, and the warning
  // before its icon.
  auto& second = style.EnableCustomContent ? view.CustomContentContainer
                 : style.EnableWarning     ? view.WarningContainer
                                           : view.WarningIconContainer;
  bool onlyWarning = style.EnableWarning && !style.EnableCustomContent;
  Stretch(second->Place, aboveButtons(onlyWarning ? 30 : 15), top - Vec2{0, height / 2 + HalfSplit});
}

}

void ModalProperties::SetStyle(ModalStyleType type, ModalView& view) const {
  auto style = std::ranges::find(ModalStyles, type, &ModalStyle::StyleType);
  if (type == ModalStyleType::Unknown || style == ModalStyles.end()) return;

  ShowAreas(*style, view);
  ShowButtons(style->ButtonConfiguration, view);
  // Must come before ShareRoom, since the stretched areas depend on the size of the view.
  Resize(style->Size, view.Place());
  ShareRoom(*style, view);
}

}
