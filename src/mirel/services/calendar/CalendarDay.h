#pragma once
#include <span>
#include <vector>

#include "mirel/services/values/BasePuzzle.h"

namespace Wire {
struct CalendarioDiaModel;
}

namespace Mirel::Calendar {

enum class DayCompletionStatus { Unknown, NotStarted, Started, Finished };

struct DailyPuzzleStatus {
  bool HasHardMode() const { return HardModeStatus != PuzzleStatus::Unknown && HardModeStatus != PuzzleStatus::Empty; }

  PuzzleType Type{};
  PuzzleStatus DailyStatus{};
  PuzzleStatus HardModeStatus{};
};

struct CalendarDay {
  int Day() const { return DateUtc.Day(); }
  DayCompletionStatus Status() const;
  // The goal is reached.
  bool AtingiuMetaDiaria() const { return FinishedPuzzles > 0 && FinishedPuzzles >= TargetPuzzles; }
  bool PlayerGotStar() const { return FinishedPuzzles > 0 && FinishedPuzzles >= TargetPuzzlesEstrela; }
  bool PlayerJustGotStar() const { return FinishedPuzzles == TargetPuzzlesEstrela; }
  bool HasPurpleStar() const;  // every puzzle is completed, the hard ones too
  bool HasHardMode() const;
  const DailyPuzzleStatus* GetPuzzleByType(PuzzleType) const;  // null if the day lacks the game

  // Both functions take daily puzzles only, and change nothing if the day lacks the game.
  void SetStatusToStarted(const BasePuzzle&);
  bool SetCompletedPuzzle(const BasePuzzle&);  // false if the puzzle was completed before

  DateTime DateUtc;                        // midnight
  std::vector<DailyPuzzleStatus> Puzzles;  // in the order in which the player sees them
  int FinishedPuzzles = 0;                 // the regular and the hard puzzle of a game count as two
  int TargetPuzzles = 0;                   // for the goal
  int TargetPuzzlesEstrela = 0;            // for the star
};

// Leaves out games that `displayOrder` doesn't contain.
CalendarDay ToDomain(const Wire::CalendarioDiaModel&, std::span<const PuzzleType> displayOrder);

}
