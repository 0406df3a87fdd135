/*
 * Makes the button of one day in two forms, a tile for the strip and a disc for the grid. Add
 * stores the day first, because the ring and the badge are built from it. Afterwards Init has to
 * run before SetupBackgroundColor, which compares the day with the stored today. A new selection
 * only needs SetupBackgroundColor, which recolors the existing ring segments and leaves the badge
 * alone.
 */
#include "mirel/screens/home/calendar/DayButtonController.h"

#include "mirel/screens/home/ButtonLook.h"
#include "pelto/design/DsImage.h"
#include "pelto/design/DsImageSolid.h"
#include "pelto/ui/TextController.h"

namespace Mirel::Home {

using Calendar::DayCompletionStatus;

DayButtonController& DayButtonController::Add(Builder& face, const CalendarDay& day, std::string shape) {
  auto& button = Clickable<DayButtonController>(fmt::format("Day-{}", day.Day()), face.Control());
  button.day_ = day;
  button.shape_ = std::move(shape);
  return button;
}

DayButtonController& DayButtonController::AddTile(Builder& strip, const CalendarDay& day) {
  auto face = strip.Pressable(
      "Day", {.Width = 72.5f, .Height = 94, .Padding = {.Top = 8}, .Members = Align::Top, .Stretch = false});
  auto& button = Add(face, day, "day");
  face.Text("tag", WeekdayAbbreviation(day.DateUtc.DayOfWeek()), {.Height = 20});
  auto number = face.Row({.Width = 54, .Height = 54, .Stretch = false});
  button.AddRing(number.Filling("Ring"));
  number.Text("button", std::to_string(day.Day()));
  button.AddStar(face, /*size=*/28, /*height=*/-11);
  return button;
}

DayButtonController& DayButtonController::AddDisc(Builder& cell, const CalendarDay& day) {
  auto face = cell.Pressable("Day", {.Width = 65, .Height = 65, .Stretch = false});
  auto& button = Add(face, day, "disc");
  button.AddRing(face.Filling("Ring", 5));
  face.Text("button", std::to_string(day.Day()));
  button.AddStar(face, /*size=*/32, /*height=*/-16);
  return button;
}

void DayButtonController::AddRing(Builder place) {
  int count = DayRing::Of(day_).Segments;
  // With 5 segments each has a span of 72 degrees and covers 58 of them, and the second starts at
  // 79. A single segment has no gap, so it closes the ring. With no segments the loop and its
  // division are skipped.
  float gap = count > 1 ? 14 : 0;  // in degrees
  for (int i = 0; i < count; i++) {
    float span = 360 / float(count);
    auto& segment = place.Filling("Segment").Add<DsImage>("ring");
    segment.SetStyle({.Type = PictureType::Filled, .Amount = (span - gap) / 360, .From = span * float(i) + gap / 2});
    segments_.emplace_back(segment);
  }
}

void DayButtonController::AddStar(Builder& face, float size, float height) {
  if (!day_.PlayerGotStar() && !day_.AtingiuMetaDiaria()) return;

  auto badge = face.Pinned("Goal", Anchors::At(0.5f, 0), {size, size}, {0, height}).Boxed("dot", "card");
  // A star replaces the check, so a day with both shows only the star.
  if (!day_.PlayerGotStar()) return badge.Filling("Check", size / 5).Add<DsImage>("check").SetColor("ok");
  badge.Named("Star").Filling("Icon", 3).Add<DsImage>("star-plain").SetColor(day_.HasPurpleStar() ? "hard" : "coin");
}

void DayButtonController::Init(DateTime today, DayAction action) {
  today_ = today;
  SetInteractable(day_.DateUtc <= today);
  // Passes a copy, because the action may destroy this button.
  SetClick([this, action] { action(CalendarDay(day_)); });
}

void DayButtonController::SetupBackgroundColor(DateTime chosenDay) {
  bool chosen = day_.DateUtc == chosenDay;
  bool isToday = day_.DateUtc == today_;
  auto status = day_.Status();
  bool finished = status == DayCompletionStatus::Finished;

  ButtonLook look{shape_, "ink"};
  SolidDesign colors;
  // The status colors are the base. The chosen day drops them, today replaces the fill but keeps
  // an outline that is already set, and other days keep them.
  if (finished) colors = {.Fill = "ok-wash", .Outline = "ok"};
  if (status == DayCompletionStatus::Started) colors.Outline = "coin";
  // Tested before today, so today looks like any other chosen day once it is selected.
  if (chosen) {
    look = {shape_ + "-chosen", "on-brand"};
    colors = {};
  } else if (isToday) {
    look.Ink = "card";
    colors = {.Fill = "ink", .Outline = colors.Outline.value_or("ink")};
  } else if (day_.DateUtc > today_) {
    look = {shape_ + "-flat", "faint"};
  }
  // Has to follow the branches, because they can change the box to its "-chosen" or "-flat" form.
  colors.Solid = DsSolidComponent(look.Solid);
  InnerButton().Face().Find<DsImageSolid>()->SetDesign(colors);
  SetLook(InnerButton(), look);

  bool onDark = chosen || isToday;
  // A finished day has its ring in "ok" only on a light face. On the chosen day and today the
  // filled segments are "coin".
  const char* filled = finished && !onDark ? "ok" : "coin";
  for (int i = 0; i < std::ssize(segments_); i++)
    segments_[i]->SetColor(i < DayRing::Of(day_).Filled ? filled : onDark ? "gloss" : "off");
}

}
