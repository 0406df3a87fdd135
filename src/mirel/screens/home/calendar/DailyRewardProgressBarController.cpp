/*
 * Draws today's puzzles as a bar with one piece per puzzle up to the star, and an icon after the
 * pieces that reach the goal and the star. UpdateDay rebuilds the bar from nothing on each call.
 * The next milestone then shakes and shines once through a DailyRewardMilestoneVfx, if the player
 * has finished a puzzle.
 */
#include "mirel/screens/home/calendar/DailyRewardProgressBarController.h"

#include "pelto/design/DsImage.h"
#include "platform/draw/Material.h"
#include "platform/motion/Animate.h"
#include "platform/motion/Sequence.h"

namespace Mirel::Home {

namespace {

constexpr float IconSize = 38;

Node& AddMilestone(Builder& bar, MilestoneType type) {
  static constexpr std::pair<const char*, const char*> looks[] = {
      {"Goal", "goal"}, {"GoalCollected", "goal-done"}, {"Star", "star-gold"}};
  // None has no look, so the index is one lower and None must not get here.
  auto [name, icon] = looks[int(type) - 1];
  return bar.Child(name, {IconSize, IconSize}).Filling("Icon").Add<DsImage>(icon).Owner();
}

}

void DailyRewardMilestoneVfx::Feedback(float delay) {
  tween_.Complete();
  tween_ = Shake(delay);
}

void DailyRewardMilestoneVfx::Idle() {
  tween_.Complete();
  tween_ = Shake(0).Wait(IdleInterval).Loop();
}

Sequence DailyRewardMilestoneVfx::Shake(float delay) {
  // With a delay of 0.5 the position shakes from 0.5 seconds, the rotation and the shine start at
  // 0.65, the shine ends at 1.65 and the material is then removed.
  return Sequence(*this)
      .Insert(delay, Animate(*this).ShakePosition({6, 6}, 0.3f))
      .Insert(delay + 0.15, Animate(*this).ShakeRotation(10, 0.3f))
      .Insert(delay + 0.15, Animate(*this).Between(0.0f, 1.0f, 1, [this](float slide) { SetSlide(slide); }))
      .Call([this] { Find<Image>()->SetMaterial(std::nullopt); });
}

void DailyRewardMilestoneVfx::SetSlide(float slide) {
  Material shine("Shine");
  shine.Set("_Slide", slide);
  Find<Image>()->SetMaterial(shine);
}

DailyRewardProgressBarController& DailyRewardProgressBarController::Add(Builder& column) {
  auto bar =
      column.Row({.Height = 54, .Spacing = 6, .Padding = {.Left = 24, .Right = 22, .Bottom = 8}, .Stretch = false});
  return bar.Named("RewardBar").Add<DailyRewardProgressBarController>();
}

void DailyRewardProgressBarController::UpdateDay(const CalendarDay& day, DateTime today) {
  Owner().DestroyChildren();
  Owner().SetActive(day.DateUtc == today && day.TargetPuzzlesEstrela > 0);
  if (!Owner().IsSetActive()) return;

  Builder bar(Owner());
  Node* next = nullptr;
  // With a goal of 5, a star at 8 and 6 finished puzzles, six pieces are done and two are open.
  // The goal icon follows the fifth piece, and the star, which is the next milestone, follows the
  // eighth.
  for (int puzzles = 1; puzzles <= day.TargetPuzzlesEstrela; puzzles++) {
    bool done = puzzles <= day.FinishedPuzzles;
    bar.Child(done ? "Done" : "Open", {.Height = 13, .Grow = 1}).Boxed("track", done ? "coin" : "off");

    auto type = MilestoneAt(day, puzzles);
    if (type == MilestoneType::None) continue;
    auto& icon = AddMilestone(bar, type);
    if (!done && !next) next = &icon;
  }
  if (next && day.FinishedPuzzles > 0) next->Add<DailyRewardMilestoneVfx>().Feedback(/*delay=*/0.5f);
}

}
