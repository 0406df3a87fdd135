#pragma once
#include <map>

#include "mirel/services/calendar/CalendarDay.h"
#include "mirel/services/puzzle/PuzzleService.h"
#include "pelto/text/TextKey.h"
#include "platform/time/DateTimeOffset.h"

namespace Mirel::Puzzle {

// Finds each game's service by the game's type, and makes the calls that all games have.
class PuzzleHubService : public BaseService, public IBootable {
public:
  PuzzleHubService(const ServiceUtils& utils, std::vector<PuzzleService*> services)
      : BaseService(utils), registered_(std::move(services)) {}

  void SetupPuzzleServices();
  PuzzleService& ServiceOf(PuzzleType type) const { return *puzzleServices_.at(type); }

  Task<PuzzleResponse> GetDailyPuzzle(DateTimeOffset, PuzzleType, PuzzleDifficulty) const;
  Task<ResultResponse> GetDailyResult(DateTimeOffset, PuzzleType, PuzzleDifficulty) const;
  Task<ServiceResponse<Wire::DailyPuzzleStatisticsModel>> GetDailyPuzzleStatistics(const BasePuzzle&) const;
  // The calendar tells how far a game is in whichever language. Here it is started if there is something to continue in
  // the present one, even if the day's puzzle is completed in another.
  Calendar::DailyPuzzleStatus StatusHere(DateTime date, Calendar::DailyPuzzleStatus) const;
  Task<PuzzleResponse> GetUnlimitedPuzzle(PuzzleType type) const { return ServiceOf(type).GetUnlimited(); }
  Task<PuzzleResponse> GetPlayTestPuzzle(PuzzleType type) const { return ServiceOf(type).GetPlayTest(); }
  bool HasUnlimitedProgress(PuzzleType type) const { return ServiceOf(type).HasUnlimitedProgress(); }
  static TextKey GetPuzzleTitle(PuzzleType);

private:
  std::vector<PuzzleService*> registered_;
  std::map<PuzzleType, PuzzleService*> puzzleServices_;
};

}
