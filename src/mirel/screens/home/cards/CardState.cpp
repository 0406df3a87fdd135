/*
 * Reduces a puzzle's regular and hard progress to one check and one border.
 */
#include "mirel/screens/home/cards/CardState.h"

namespace Mirel::Home {

CardState CardState::Of(const Calendar::DailyPuzzleStatus& puzzle, bool hardModeEnabled) {
  using enum PuzzleStatus;
  auto regular = puzzle.DailyStatus;
  auto hard = hardModeEnabled ? puzzle.HardModeStatus : Empty;

  CardState state;
  if (regular == Completed) state.Check = CardCheck::Regular;
  if (hard == Completed) state.Check = regular == Completed ? CardCheck::Both : CardCheck::Hard;
  if (state.Check != CardCheck::None) state.Border = Completed;
  // Comes last so that a started mode wins: regular Completed with hard Started keeps the Regular
  // check but gets the Started border.
  if (regular == Started || hard == Started) state.Border = Started;
  return state;
}

}
