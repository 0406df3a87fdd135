/*
 * Chooses the title and subtitle for a flame update from constant tables of text keys. TextsFor
 * tests the length of the streak first and the change of state second, so a milestone hides what
 * happened to the flame's state. It returns keys, and the caller fills in the number of days.
 */
#include "mirel/widgets/flame/FlameUpdateTexts.h"

#include "pelto/text/TextKeys.h"
#include "pelto/util/Lists.h"

namespace Mirel::Flame {

namespace {

struct Milestone {
  int Days;
  FlameUpdateTexts Texts;
};
constexpr Milestone Milestones[] = {
    {5, {TextKey::flame_update_modal_title_streak_5, TextKey::flame_update_modal_subtitle_streak_5}},
    {10, {TextKey::flame_update_modal_title_streak_10, TextKey::flame_update_modal_subtitle_streak_10}},
    {30, {TextKey::flame_update_modal_title_streak_30, TextKey::flame_update_modal_subtitle_streak_30}},
    {100, {TextKey::flame_update_modal_title_streak_100, TextKey::flame_update_modal_subtitle_streak_100}},
    {200, {TextKey::flame_update_modal_title_streak_200, TextKey::flame_update_modal_subtitle_streak_200}},
    {300, {TextKey::flame_update_modal_title_streak_300, TextKey::flame_update_modal_subtitle_streak_300}},
    {365, {TextKey::flame_update_modal_title_streak_365, TextKey::flame_update_modal_subtitle_streak_365}},
};
// Shared by the streaks from 500 on that are multiples of 100, such as 500, 600 and 1000.
constexpr FlameUpdateTexts AnotherHundred = {TextKey::flame_update_modal_title_streak_500,
                                             TextKey::flame_update_modal_subtitle_streak_500};

// Indexed by flame level minus one, so its order must follow the levels.
constexpr FlameUpdateTexts Grown[MaxFlameLevel] = {
    {TextKey::flame_update_modal_title_up_1, TextKey::flame_update_modal_subtitle_up_1},
    {TextKey::flame_update_modal_title_up_2, TextKey::flame_update_modal_subtitle_up_2},
    {TextKey::flame_update_modal_title_up_3, TextKey::flame_update_modal_subtitle_up_3},
};
// One entry is picked at random, so entries can be added or removed without touching TextsFor.
constexpr FlameUpdateTexts Kept[] = {
    {TextKey::flame_update_modal_title_stay_1, TextKey::flame_update_modal_subtitle_stay_1},
    {TextKey::flame_update_modal_title_stay_2, TextKey::flame_update_modal_subtitle_stay_2},
    {TextKey::flame_update_modal_title_stay_3, TextKey::flame_update_modal_subtitle_stay_3},
    {TextKey::flame_update_modal_title_stay_4, TextKey::flame_update_modal_subtitle_stay_4},
};
constexpr FlameUpdateTexts Weakened = {TextKey::flame_update_modal_title_down_1,
                                       TextKey::flame_update_modal_subtitle_down_1};
constexpr FlameUpdateTexts Fading = {TextKey::flame_update_modal_title_down_2,
                                     TextKey::flame_update_modal_subtitle_down_2};

}

FlameUpdateTexts TextsFor(const FlameAnimationData& flame) {
  auto milestone = std::ranges::find(Milestones, flame.Streak, &Milestone::Days);
  if (milestone != std::end(Milestones)) return milestone->Texts;
  // The table is searched before this test. A streak of 600 gives 600 % 100 == 0 and gets these
  // texts; 550 leaves 50 and goes on to the tests of the state.
  if (flame.Streak >= 500 && flame.Streak % 100 == 0) return AnotherHundred;

  if (!flame.ChangedStates()) return RandomElement(Kept);
  // IsAcesa() is tested before the level is used as an index, because level 0 would read before
  // the table. Level 2 gives Grown[1], the texts ending in up_2.
  if (flame.CurrentState > flame.StartingState && flame.IsAcesa()) return Grown[LevelOf(flame.CurrentState) - 1];
  return flame.CurrentState == FlameState::Media ? Weakened : Fading;
}

}
