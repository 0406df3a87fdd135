#pragma once
#include "mirel/services/calendar/CalendarDay.h"

namespace Mirel::Home {

// Says which of the day's two puzzles of a game are completed.
enum class CardCheck { None, Regular, Hard, Both };

// What the card of a game shows about the day's puzzles.
struct CardState {
  static CardState Of(const Calendar::DailyPuzzleStatus&, bool hardModeEnabled);

  CardCheck Check = CardCheck::None;
  PuzzleStatus Border = PuzzleStatus::NotStarted;  // NotStarted, Started or Completed
};

}
