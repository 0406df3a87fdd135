/*
 * Shows a month as a scrolling row of day tiles and scrolls to a given day. SetupDayButtons
 * replaces the tiles, which get their selected look from a later UpdateButtonStates. centeredDay_
 * remembers the wanted day, so the scroll can be repeated when the width changes.
 */
#include "mirel/screens/home/calendar/DayHeaderController.h"

#include "platform/motion/Animate.h"
#include "platform/ui/ScrollView.h"

namespace Mirel::Home {

DayHeaderController& DayHeaderController::Add(Builder& column, float sideMargin) {
  Margins margins{.Left = sideMargin, .Right = sideMargin, .Top = 6, .Bottom = 14};
  auto days = column.ScrollingRow({.Height = 114, .Spacing = 8, .Padding = margins, .Stretch = false});
  auto& scroll = *days.Here.FindAbove<ScrollView>();
  auto& strip = Builder(scroll.Owner()).Named("DayStrip").Add<DayHeaderController>();
  strip.scroll_ = scroll;
  return strip;
}

void DayHeaderController::SetupDayButtons(const CalendarMonth& month, DateTime today, DayAction action) {
  auto days = month.Days;
  // PositionOf derives the place from the day's number, so the tiles must be in date order.
  std::ranges::sort(days, {}, &CalendarDay::DateUtc);

  Builder row(*scroll_->Content);
  row.Here.DestroyChildren();
  buttons_.clear();
  row.Here.BuildBelow([&] {
    for (auto& day : days) buttons_.emplace_back(DayButtonController::AddTile(row, day))->Init(today, action);
  });
}

void DayHeaderController::UpdateButtonStates(DateTime chosenDay) {
  for (auto& button : buttons_) button->SetupBackgroundColor(chosenDay);
}

void DayHeaderController::CentralizeScrollAtDay(int number) {
  centeredDay_ = number;
  tween_.Kill();
  if (!Working()) return;
  LayoutNow();
  tween_ = Animate(*this).Between(scroll_->NormalizedPosition().X, PositionOf(number), 0.33f, [this](float position) {
    // Stops movement left over from the player's scrolling, which would pull against the
    // animation.
    scroll_->StopMovement();
    scroll_->SetNormalizedPosition({position, scroll_->NormalizedPosition().Y});
  });
}

// Before the first layout the row has no width. Later the player may resize the window.
void DayHeaderController::PlaceChanged() {
  float width = Place().Size().X;
  // width_ is replaced before the call, so another notice with the same width, such as one during
  // LayoutNow, does not start the scroll again.
  if (std::exchange(width_, width) != width) CentralizeScrollAtDay(centeredDay_);
}

DayButtonController* DayHeaderController::GetButton(int number) const {
  auto found = std::ranges::find(buttons_, number, [](auto& button) { return button->Day().Day(); });
  return found == buttons_.end() ? nullptr : found->Get();
}

float DayHeaderController::PositionOf(int number) const {
  // Day 16 of 31 gives 0.5. A day beyond the number of tiles stops at 1, and a single tile gives
  // 0, which avoids a division by zero.
  return buttons_.size() > 1 ? std::min(float(number - 1) / float(buttons_.size() - 1), 1.0f) : 0;
}

}
