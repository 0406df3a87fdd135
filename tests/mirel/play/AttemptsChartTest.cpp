/*
 * Checks how wins per number of attempts become labelled bars with a relative length and a
 * highlight.
 */
#include "mirel/play/completion/AttemptsChart.h"

namespace Mirel::Play {

TEST(AttemptsChart, SortsWinsIntoBars) {
  // An open end gathers the rest: 4 and 6 attempts give 2 + 4 = 6 wins. Lengths start at 5%, so 3
  // wins of 6 give 5 + 95 / 2, about 53%.
  struct {
    AttemptsChart Chart;
    const char* Bars;
  } cases[] = {
      {{.Wins = {{1, 3}, {2, 5}, {4, 2}, {6, 4}}, .First = 1, .Last = 4, .JustWon = 5},
       "1:3:53% 2:5:84% 3:0:5% 4+:6:100%! "},
      {{.Wins = {{2, 1}, {4, 1}}, .First = 4, .Last = 5, .OpenBelow = true, .JustWon = 2}, "4-:2:100%! 5+:0:5% "},
      {{.First = 1, .Last = 2}, "1:0:5% 2+:0:5% "},
  };
  for (auto& [chart, expected] : cases) {
    std::string bars;
    for (auto& bar : chart.Bars())
      bars +=
          fmt::format("{}:{}:{}%{} ", bar.Label, bar.Wins, int(bar.Length * 100 + 0.51f), bar.Highlighted ? "!" : "");
    EXPECT_EQ(bars, expected);
  }
}

}
