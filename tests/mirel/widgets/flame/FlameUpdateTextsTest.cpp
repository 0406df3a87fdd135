/*
 * Checks which title and subtitle go with a change of the flame's state and a streak of days.
 */
#include "mirel/widgets/flame/FlameUpdateTexts.h"

namespace Mirel::Flame {

// A streak of 5 days wins over a rise, while 7 is no such number. From 500 on, 700 reuses the
// texts of 500 and 650 has none.
TEST(FlameUpdateTexts, ARoundNumberOfDaysComesBeforeTheChange) {
  using enum FlameState;
  struct {
    FlameState from, to;
    int streak;
    const char* texts;
  } cases[] = {
      {Apagada, Fraca, 1, "up_1"},       {Fraca, Media, 3, "up_2"},         {Media, Forte, 7, "up_3"},
      {Forte, Media, 7, "down_1"},       {Media, Fraca, 7, "down_2"},       {Media, Forte, 5, "streak_5"},
      {Forte, Forte, 100, "streak_100"}, {Forte, Forte, 400, "stay_"},      {Forte, Forte, 500, "streak_500"},
      {Forte, Forte, 650, "stay_"},      {Forte, Forte, 700, "streak_500"},
  };
  for (auto [from, to, streak, texts] : cases) {
    auto [title, subtitle] = TextsFor({{to, streak}, from});
    EXPECT_TRUE(std::string(NameOf(title)).starts_with(fmt::format("flame_update_modal_title_{}", texts))) << streak;
    // Character 19 is where "title_" begins, so both names must end alike.
    EXPECT_EQ("flame_update_modal_sub" + std::string(NameOf(title)).substr(19), NameOf(subtitle));
  }
}

}
