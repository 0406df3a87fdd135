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
  Json Play;  // the play that the game has sent
};

class Plays : public PlayerStore {
public:
  using PlayerStore::PlayerStore;
  using Statuses = std::map<Slot, Wire::PuzzleStatus>;
  static const char* const Tables;
  // Later changes of the tables. The index keeps completions fast after years of plays.
  static const char *const DayOfStart, *const OnePerLanguage, *const IndexOfScores;

  void Start(Slot, Day today);
  bool WasStartedOn(Day, Slot) const;  // the slot was begun on that day and isn't completed
  void Complete(Slot, const CompletedPlay&);

  std::optional<CompletedPlay> Completed(Slot, const Guid& puzzle) const;
  // Returns the play in that language. If there is none, returns the first one in any language.
  std::optional<CompletedPlay> Completed(Slot, const std::string& language) const;
  bool HasWon(Slot) const;                            // in any language
  Statuses DailyStatuses(Day first, Day last) const;  // leaves out slots that were never started

  // Each language has its own series, so a puzzle in one language waits while the player plays in another.
  Slot NextUnlimited(Wire::PuzzleType, std::string_view language) const;

  std::vector<Score> Scores(Wire::PuzzleType) const;  // from the oldest to the newest
  bool HasBegunAny() const;
  int Count() const;
  int Count(Mode) const;

  static Wire::DailyPuzzleStatisticsModel OfAllPlayers(Database&, Slot, const std::string& language);
  static void ForgetUnusedPuzzles(Database&);  // deletes puzzles that no player has begun
};

}
