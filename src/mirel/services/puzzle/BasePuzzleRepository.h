/*
 * Looks up stored puzzles by language, day and mode, in a session that the caller provides. The
 * lookups for each mode go through GetOnGoing, which applies the rule in IsOnGoing. That rule is
 * static and needs no database, so it also works for a puzzle that is already in memory.
 */
#pragma once
#include "mirel/services/values/BasePuzzle.h"
#include "pelto/database/Repository.h"

namespace Mirel::Puzzle {

// An empty language code stands for all languages.
template <std::derived_from<BasePuzzle> T>
class BasePuzzleRepository {
public:
  BasePuzzleRepository(Session& session, std::string languageCode)
      : repository_(session.GetRepository<T>()), languageCode_(std::move(languageCode)) {}

  std::vector<std::shared_ptr<T>> GetAll() const { return repository_.ListAll(); }  // in all languages
  std::shared_ptr<T> GetOnGoingDaily(DateTime date) const { return GetOnGoing(date, PuzzlePlayMode::DailyRegular); }
  std::shared_ptr<T> GetOnGoingHard(DateTime date) const { return GetOnGoing(date, PuzzlePlayMode::DailyHard); }
  // The empty date does no harm, since the day isn't compared for this mode.
  std::shared_ptr<T> GetOnGoingUnlimited() const { return GetOnGoing({}, PuzzlePlayMode::Unlimited); }
  std::shared_ptr<T> GetOnGoingPlayTest() const { return GetOnGoing({}, PuzzlePlayMode::PlayTest); }

  std::shared_ptr<T> GetOnGoing(DateTime date, PuzzlePlayMode mode) const {
    // Gives null if no stored puzzle fits.
    return repository_.FirstOrDefault([&](const T& puzzle) { return IsOnGoing(puzzle, languageCode_, date, mode); });
  }

  // The date is ignored for puzzles that aren't daily.
  static bool IsOnGoing(const BasePuzzle& puzzle, std::string_view languageCode, DateTime date, PuzzlePlayMode mode) {
    if (!languageCode.empty() && puzzle.Language != languageCode) return false;
    if (puzzle.PuzzlePlayMode != mode) return false;
    // Only the day counts: a puzzle stored with 3 May 08:00 is found with 3 May 21:30.
    return !puzzle.IsDailyRegularOrHard() || puzzle.Date.Date() == date.Date();
  }

private:
  Pelto::Repository<T> repository_;
  std::string languageCode_;
};

}
