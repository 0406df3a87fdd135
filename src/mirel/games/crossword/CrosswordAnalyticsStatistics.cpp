/*
 * Works out the totals of a crossword's statistics, and its duration cut to whole seconds.
 */
#include "mirel/games/crossword/CrosswordAnalyticsStatistics.h"

namespace Mirel::Crossword {

int CrosswordAnalyticsStatistics::GetPuzzleAbsolutTimeInSeconds() const {
  return int((FinishedDateTimeOffset - StartedDateTimeOffset).TotalSeconds());
}

// The argument names the field to add up, so one loop serves every total.
int CrosswordAnalyticsStatistics::Sum(int CifraAnalyticsStatistics::* counter) const {
  int sum = 0;
  for (auto& cifra : CifrasAnalyticsStatistics) sum += cifra.*counter;
  return sum;
}

}
