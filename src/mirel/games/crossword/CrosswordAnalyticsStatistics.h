/*
 * Holds what is measured while a crossword is played: one record for each entry, and the times and
 * focus losses of the whole puzzle. The Register methods update a single record. The totals are
 * not stored but added up from the records at each call, so they can't differ from them.
 */
#pragma once
#include <vector>

#include "mirel/services/Mirel.h"
#include "pelto/json/Describe.h"
#include "platform/data/Guid.h"
#include "platform/time/DateTimeOffset.h"

namespace Mirel::Crossword {

struct CifraAnalyticsStatistics {
  void RegisterTimeSpent(TimeSpan time) { TimeSpentOnCifra += time; }
  // Stores the count it is given. A 0 is also the initial value, so it doesn't show by itself that
  // the entry was solved.
  void RegisterSolve(int alreadySolvedCifrasCount) { SolveOrder = alreadySolvedCifrasCount; }
  void RegisterPowerUpUse() { PowerUpsUseCount++; }
  void RegisterSkip() { Skips++; }
  void RegisterWrongGuess() { WrongGuesses++; }

  Guid CifraId;
  TimeSpan TimeSpentOnCifra;
  int SolveOrder = 0;
  int PowerUpsUseCount = 0;  // the power-ups that were used while this entry was selected
  int Skips = 0;             // how often the player went from this entry to another one
  int WrongGuesses = 0;
};
// A new field has to be listed here as well, or code that goes through the described members won't
// see it.
BOOST_DESCRIBE_STRUCT(CifraAnalyticsStatistics, (),
                      (CifraId, TimeSpentOnCifra, SolveOrder, PowerUpsUseCount, Skips, WrongGuesses))

struct CrosswordAnalyticsStatistics {
  int PowerUpsUses() const { return Sum(&CifraAnalyticsStatistics::PowerUpsUseCount); }
  int TotalSkips() const { return Sum(&CifraAnalyticsStatistics::Skips); }
  int TotalWrongGuesses() const { return Sum(&CifraAnalyticsStatistics::WrongGuesses); }
  int GetPuzzleAbsolutTimeInSeconds() const;
  int Sum(int CifraAnalyticsStatistics::*) const;

  Guid Id = Guid::Random();
  std::vector<CifraAnalyticsStatistics> CifrasAnalyticsStatistics;
  // The duration is the difference of these two, so it has a meaning only once both are set.
  DateTimeOffset StartedDateTimeOffset, FinishedDateTimeOffset;
  int TimesAppLostFocus = 0;
};
BOOST_DESCRIBE_STRUCT(CrosswordAnalyticsStatistics, (),
                      (Id, CifrasAnalyticsStatistics, StartedDateTimeOffset, FinishedDateTimeOffset, TimesAppLostFocus))

}
