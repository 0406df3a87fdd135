/*
 * Describes a card's progress as a check and a border, which can differ when one mode is finished
 * and the other started.
 */
#pragma once
#include "mirel/services/calendar/CalendarDay.h"

namespace Mirel::Home {

enum class CardCheck { None, Regular, Hard, Both };

struct CardState {
  static CardState Of(const Calendar::DailyPuzzleStatus&, bool hardModeEnabled);

  CardCheck Check = CardCheck::None;
  PuzzleStatus Border = PuzzleStatus::NotStarted;  // NotStarted, Started or Completed
};

}
