#pragma once
#include "mirel/services/puzzle/BasePuzzle.h"
#include "pelto/database/Repository.h"

namespace Mirel::Puzzle {

// The puzzles of one game that were begun, in one language.
template <std::derived_from<BasePuzzle> T>
class BasePuzzleRepository {
public:
  BasePuzzleRepository(Session& session, std::string languageCode)
      : Repository(session.GetRepository<T>()), LanguageCode(std::move(languageCode)) {}

  std::vector<std::shared_ptr<T>> GetAll() const { return Repository.ListAll(); }  // in every language
  std::shared_ptr<T> GetOnGoingDaily(DateTime date) const { return GetOnGoing(date, PuzzlePlayMode::DailyRegular); }
  std::shared_ptr<T> GetOnGoingHard(DateTime date) const { return GetOnGoing(date, PuzzlePlayMode::DailyHard); }
  std::shared_ptr<T> GetOnGoingUnlimited() const { return GetOnGoing({}, PuzzlePlayMode::Unlimited); }
  std::shared_ptr<T> GetOnGoingPlayTest() const { return GetOnGoing({}, PuzzlePlayMode::PlayTest); }

  // The date counts for daily puzzles only.
  std::shared_ptr<T> GetOnGoing(DateTime date, PuzzlePlayMode mode) const {
    return Repository.FirstOrDefault([&](const T& puzzle) {
      if (puzzle.Language != LanguageCode || puzzle.PuzzlePlayMode != mode) return false;
      return !puzzle.IsDailyRegularOrHard() || puzzle.Date.Date() == date.Date();
    });
  }

private:
  Pelto::Repository<T> Repository;
  std::string LanguageCode;
};

}
