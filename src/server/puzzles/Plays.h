#pragma once
#include <map>
#include <vector>

#include "pelto/json/Json.h"
#include "server/calendar/Day.h"
#include "server/puzzles/Slot.h"
#include "server/puzzles/Tally.h"
#include "server/store/Player.h"
#include "wire/Calendar.h"

namespace Server {

struct CompletedPlay {
  Guid Puzzle;
  bool Won = false;
  TimeSpan Elapsed;
  int Xp = 0;
  Json Play;  // as the game sent it
};

// The puzzles that a player has started and completed.
class Plays : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  using Statuses = std::map<Slot, Wire::PuzzleStatus>;
  static const char* const Tables;
  // Later changes of the tables: the day on which a slot was begun, a play of it in each language, and an index that
  // keeps completions fast after years of plays.
  static const char *const DayOfStart, *const OnePerLanguage, *const IndexOfScores;

  void Start(Slot, Day today);
  bool WasStartedOn(Day, Slot) const;  // and isn't completed
  void Complete(Slot, const CompletedPlay&);

  std::optional<CompletedPlay> Completed(Slot, const Guid& puzzle) const;
  // The play in that language; if there is none, the first in any.
  std::optional<CompletedPlay> Completed(Slot, const std::string& language) const;
  bool HasWon(Slot) const;                            // in any language
  Statuses DailyStatuses(Day first, Day last) const;  // without the slots that were never started

  // Each language has a series of its own, so that a puzzle begun in one waits while another is played.
  Slot NextUnlimited(Wire::PuzzleType, std::string_view language) const;

  std::vector<Score> Scores(Wire::PuzzleType) const;  // oldest first
  bool HasBegunAny() const;
  int Count() const;
  int Count(Mode) const;

  static Wire::DailyPuzzleStatisticsModel OfAllPlayers(Database&, Slot, const std::string& language);
  static void ForgetUnusedPuzzles(Database&);  // those that no player has begun
};

}
