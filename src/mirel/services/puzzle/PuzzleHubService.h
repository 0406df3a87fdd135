#pragma once
#include <map>

#include "mirel/services/calendar/CalendarDay.h"
#include "mirel/services/puzzle/PuzzleService.h"
#include "pelto/text/TextKey.h"
#include "platform/time/DateTimeOffset.h"

namespace Mirel::Puzzle {

// Finds the service of a game by the game's type, and makes the calls that are the same for all games.
class PuzzleHubService : public BaseService, public IBootable {
public:
  PuzzleHubService(const ServiceUtils& utils, std::vector<PuzzleService*> services)
      : BaseService(utils), registered_(std::move(services)) {}

  void SetupPuzzleServices();
  PuzzleService& ServiceOf(PuzzleType type) const { return *puzzleServices_.at(type); }

  Task<PuzzleResponse> GetDailyPuzzle(DateTimeOffset, PuzzleType, PuzzleDifficulty) const;
  Task<ResultResponse> GetDailyResult(DateTimeOffset, PuzzleType, PuzzleDifficulty) const;
  Task<ServiceResponse<Wire::DailyPuzzleStatisticsModel>> GetDailyPuzzleStatistics(const BasePuzzle&) const;
  // Returns Started if a puzzle can be continued in the present language, even if it was completed in another one.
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
