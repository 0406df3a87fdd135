#pragma once
#include "mirel/services/calendar/CalendarDay.h"

namespace Mirel::Home {

// Which of a game's puzzles of the day are completed.
enum class CardCheck { None, Regular, Hard, Both };

// What a game's card says of the day's puzzles.
struct CardState {
  static CardState Of(const Calendar::DailyPuzzleStatus&, bool hardModeEnabled);

  CardCheck Check = CardCheck::None;
  PuzzleStatus Border = PuzzleStatus::NotStarted;  // or Started, or Completed
};

}
