/*
 * Shows a flame's strength, its streak and the best streak. AddFlame creates the view and the
 * upper half, and AddRings adds the two rings. Both must have run before UpdateValues, which
 * writes to all of these parts. ShowChange uses UpdateValues too, then puts the old strength back
 * until the icon's animation reports the change.
 */
#include "mirel/widgets/flame/FlameStatusView.h"

#include "mirel/widgets/controls/RingBarView.h"
#include "mirel/widgets/controls/Texts.h"
#include "mirel/widgets/flame/FlameIconVfx.h"
#include "pelto/design/DsImage.h"
#include "pelto/text/TextKeys.h"
#include "platform/motion/Animate.h"

namespace Mirel::Flame {

FlameStatusView& FlameStatusView::AddFlame(Builder& panel) {
  auto column = panel.Column({.Spacing = 6, .Padding = {.Top = 14, .Bottom = 8}, .Stretch = false});
  auto& view = column.Add<FlameStatusView>();
  view.icon_ = FlameIconVfx::Add(column, 190);
  view.days_ = column.Text("huge", "", {.Color = "flame"});
  view.days_->Owner().Name = "Days";

  auto strength = column.Row({.Height = 36, .Spacing = 2, .Padding = Margins::Of(14, 0), .Stretch = false});
  strength.Boxed("pill");
  // Fills the array from left to right, so that ShowLevel can light the pips by index.
  for (auto& pip : view.pips_) pip = strength.Icon("flame-plain", 22, "faint");
  strength.Child("Gap", {.Width = 4});
  view.level_ = strength.Text("small", "");
  view.level_->Owner().Name = "Strength";
  return view;
}

void FlameStatusView::AddRings(Builder& panel) {
  auto row = panel.Row({.Spacing = 12, .Padding = {.Top = 12}});
  daysBurning_ = AddFigure(row, "DaysBurning", TextKey::flame_days_burning, "flame");
  bestSequence_ = AddFigure(row, "BestSequence", TextKey::flame_best_sequence, "coin");
}

FlameStatusView::Figure FlameStatusView::AddFigure(Builder& row, std::string name, TextKey caption,
                                                   std::string_view color) {
  auto column = row.Column({.Width = 190, .Spacing = 6, .Stretch = false});
  auto& ring = RingBarView::Add(column, 92, color);
  // The number is placed inside the ring's own node, and the caption goes below it in the column.
  auto& value = Builder(ring.Owner()).Filling(std::move(name), 14).Add<TextController>("heading");
  value.SetTextAlignmentOptions({HorizontalAlignment::Center, VerticalAlignment::Middle});
  column.Text("small", caption, {.Width = 190});
  return {ring, value};
}

void FlameStatusView::UpdateValues(const FlameData& flame) {
  icon_->SetState(flame.CurrentState);
  ShowLevel(flame.CurrentState);
  // Only a streak of 1 has its own text. 0 takes the one with a number, like 2 and above.
  days_->SetText(flame.Streak == 1 ? Words(TextKey::flame_update_modal_one_day)
                                   : Filled(TextKey::flame_update_modal_days, flame.Streak));

  daysBurning_.Value->SetText(std::to_string(flame.Streak));
  daysBurning_.Ring->Init(flame.ShareOfBestStreak());
  bestSequence_.Value->SetText(std::to_string(flame.BestStreak));
  // The best streak is its own measure, so its ring is full as soon as there is one and empty at
  // 0.
  bestSequence_.Ring->Init(flame.BestStreak > 0 ? 1 : 0);
}

void FlameStatusView::ShowChange(const FlameAnimationData& flame) {
  UpdateValues(flame);
  // Undoes just the strength that UpdateValues has set. The day count and the rings show the new
  // values from the start. If the state stays the same, the callback below never runs, but then
  // the level shown here is already right.
  ShowLevel(flame.StartingState);
  icon_->DoStateChangeAnimation(flame.StartingState, flame.CurrentState, [this, state = flame.CurrentState] {
    ShowLevel(state);
    // Punches the whole row that holds the pips and the text, not the text alone.
    Animate(*level_->Owner().Parent()).PunchScale({0.12f, 0.12f}, 0.4f, {.Vibrato = 4});
  });
}

void FlameStatusView::ShowLevel(FlameState state) {
  int level = LevelOf(state);
  level_->SetText(Filled(TextKey::flame_status_level, level, MaxFlameLevel));
  // Sets every pip, so a drop in level also dims those lit before: level 2 lights pips 0 and 1 and
  // leaves the rest faint.
  for (int i = 0; i < MaxFlameLevel; i++) pips_[i]->SetColor(i < level ? "flame" : "faint");
}

}
