#include "mirel/services/calendar/CalendarDay.h"

#include "mirel/services/values/GameFacts.h"
#include "wire/Calendar.h"

namespace Mirel::Calendar {

namespace {

// Relies on the order of the enum: a number outside the range from Unknown to Empty counts as
// Unknown, and so would a value added after Empty.
PuzzleStatus Known(PuzzleStatus status) {
  return status > PuzzleStatus::Unknown && status <= PuzzleStatus::Empty ? status : PuzzleStatus::Unknown;
}

// The result points into `games`, so it holds only until that vector changes.
PuzzleStatus* StatusOf(const BasePuzzle& puzzle, std::vector<DailyPuzzleStatus>& games) {
  if (!puzzle.IsDailyRegularOrHard()) throw std::logic_error("Only daily puzzles are in the calendar.");

  auto game = std::ranges::find(games, puzzle.Type(), &DailyPuzzleStatus::Type);
  if (game == games.end()) return nullptr;
  return puzzle.IsDailyHard() ? &game->HardModeStatus : &game->DailyStatus;
}

}

DayCompletionStatus CalendarDay::Status() const {
  using enum DayCompletionStatus;
  if (Puzzles.empty()) return Unknown;
  // One game with an unknown regular status makes the whole day Unknown, whatever the counts say.
  // An unknown hard status doesn't, since it also stands for a game without a hard mode.
  if (std::ranges::count(Puzzles, PuzzleStatus::Unknown, &DailyPuzzleStatus::DailyStatus)) return Unknown;
  if (FinishedPuzzles == 0) return NotStarted;
  // With a target of 3, one or two finished puzzles give Started, and three or more give Finished.
  return FinishedPuzzles < TargetPuzzles ? Started : Finished;
}

bool CalendarDay::HasPurpleStar() const {
  auto completed = [](const DailyPuzzleStatus& game) {
    return game.DailyStatus == PuzzleStatus::Completed &&
           (!game.HasHardMode() || game.HardModeStatus == PuzzleStatus::Completed);
  };
  // all_of is true for an empty list, so a day without games has to be ruled out first.
  return !Puzzles.empty() && std::ranges::all_of(Puzzles, completed);
}

bool CalendarDay::HasHardMode() const { return std::ranges::any_of(Puzzles, &DailyPuzzleStatus::HasHardMode); }

const DailyPuzzleStatus* CalendarDay::GetPuzzleByType(PuzzleType type) const {
  auto game = std::ranges::find(Puzzles, type, &DailyPuzzleStatus::Type);
  return game == Puzzles.end() ? nullptr : &*game;
}

void CalendarDay::SetStatusToStarted(const BasePuzzle& puzzle) {
  auto* status = StatusOf(puzzle, Puzzles);
  // Only NotStarted moves on, so opening a completed puzzle again doesn't undo its completion.
  if (status && *status == PuzzleStatus::NotStarted) *status = PuzzleStatus::Started;
}

bool CalendarDay::SetCompletedPuzzle(const BasePuzzle& puzzle) {
  auto* status = StatusOf(puzzle, Puzzles);
  if (!status || *status == PuzzleStatus::Completed) return false;

  *status = PuzzleStatus::Completed;
  // PlayerJustGotStar tests for equality, so the count must go up in steps of one: with a star
  // target of 3 it becomes true on going from 2 to 3.
  ++FinishedPuzzles;
  return true;
}

CalendarDay ToDomain(const Wire::CalendarioDiaModel& model, std::span<const PuzzleType> displayOrder) {
  CalendarDay day{.DateUtc = model.Date.ToUtc(),
                  .FinishedPuzzles = model.CurrentPuzzles,
                  .TargetPuzzles = model.TargetPuzzles,
                  .TargetPuzzlesEstrela = model.TargetPuzzlesEstrela};
  for (auto type : displayOrder) {
    auto game = std::ranges::find(model.GameModes, type, &Wire::GameMode::Type);
    // A game needs both known facts and an entry in the model, otherwise the day goes without it.
    if (!FindFacts(type) || game == model.GameModes.end()) continue;
    day.Puzzles.push_back({type, Known(game->Status), Known(game->HardModeStatus)});
  }
  return day;
}

}
