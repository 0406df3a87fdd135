#pragma once
#include <span>
#include <vector>

#include "mirel/services/values/BasePuzzle.h"

namespace Wire {
struct CalendarioDiaModel;
}

namespace Mirel::Calendar {

enum class DayCompletionStatus { Unknown, NotStarted, Started, Finished };

// How far the player is with the regular and the hard puzzle of one game on one day.
struct DailyPuzzleStatus {
  bool HasHardMode() const { return HardModeStatus != PuzzleStatus::Unknown && HardModeStatus != PuzzleStatus::Empty; }

  PuzzleType Type{};
  PuzzleStatus DailyStatus{};
  PuzzleStatus HardModeStatus{};
};

// The puzzles of one day, and how close they have brought the player to the day's goal and star.
struct CalendarDay {
  int Day() const { return DateUtc.Day(); }
  DayCompletionStatus Status() const;
  bool AtingiuMetaDiaria() const { return FinishedPuzzles > 0 && FinishedPuzzles >= TargetPuzzles; }  // goal reached
  bool PlayerGotStar() const { return FinishedPuzzles > 0 && FinishedPuzzles >= TargetPuzzlesEstrela; }
  bool PlayerJustGotStar() const { return FinishedPuzzles == TargetPuzzlesEstrela; }
  bool HasPurpleStar() const;  // every puzzle is completed, the hard ones too
  bool HasHardMode() const;
  const DailyPuzzleStatus* GetPuzzleByType(PuzzleType) const;  // null if the day lacks the game

  // Both take daily puzzles only, and change nothing if the day lacks the game.
  void SetStatusToStarted(const BasePuzzle&);
  bool SetCompletedPuzzle(const BasePuzzle&);  // false if nothing changed: a puzzle counts once

  DateTime DateUtc;                        // midnight
  std::vector<DailyPuzzleStatus> Puzzles;  // in the order in which they are shown
  int FinishedPuzzles = 0;                 // the regular and the hard puzzle of a game are two
  int TargetPuzzles = 0;                   // for the goal
  int TargetPuzzlesEstrela = 0;            // for the star
};

// Games that the display order doesn't name are left out.
CalendarDay ToDomain(const Wire::CalendarioDiaModel&, std::span<const PuzzleType> displayOrder);

}
