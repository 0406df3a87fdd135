#pragma once
#include <memory>

#include "mirel/services/values/BasePuzzle.h"
#include "pelto/boot/IBootable.h"
#include "pelto/service/BaseService.h"
#include "wire/Calendar.h"

namespace Wire {
struct PuzzleEndpoints;
}

namespace Mirel {
struct BasePuzzleResult;
struct PuzzleCompleteResult;
}

namespace Mirel::Puzzle {

using PuzzleResponse = ServiceResponse<std::shared_ptr<BasePuzzle>>;
using ResultResponse = ServiceResponse<std::shared_ptr<BasePuzzleResult>>;
using CompleteResponse = ServiceResponse<std::shared_ptr<PuzzleCompleteResult>>;

// One game's puzzles, for code outside that game. The games derive their services from BasePuzzleService.
class PuzzleService : public BaseService, public IBootable {
public:
  const PuzzleType Type;

  virtual Task<> LoadOnGoingPuzzles() = 0;  // reads the begun puzzles ahead, so that no screen waits for them
  // If the puzzle was begun on this device, it has its progress.
  virtual Task<PuzzleResponse> GetDaily(DateTime date, PuzzleDifficulty) = 0;
  virtual Task<PuzzleResponse> GetUnlimited() = 0;  // the response is Ok without a puzzle if the server has none
  virtual Task<PuzzleResponse> GetPlayTest();
  // Looks for a puzzle in the present language. The date is ignored for unlimited puzzles.
  virtual bool HasProgress(DateTime date, PuzzlePlayMode) const = 0;
  bool HasUnlimitedProgress() const { return HasProgress({}, PuzzlePlayMode::Unlimited); }

  // Stores the puzzle without waiting for the disk. A puzzle that was given up or completed isn't stored.
  virtual void UpdatePuzzleProgress(BasePuzzle&, TimeSpan elapsed) = 0;
  // Sends the result of a puzzle that was won, lost or given up. If that succeeds, all services are updated.
  virtual Task<CompleteResponse> Complete(std::shared_ptr<BasePuzzle>) = 0;

  virtual Task<ResultResponse> GetNonSpecificResult(DateTime date, PuzzleDifficulty) = 0;
  Task<ServiceResponse<Wire::DailyPuzzleStatisticsModel>> GetPuzzleStatistics(const BasePuzzle&);

protected:
  PuzzleService(const ServiceUtils&, PuzzleType, const Wire::PuzzleEndpoints&);

  virtual bool UsesWordDictionary() const { return false; }

  std::string LanguageOfProgress(PuzzlePlayMode) const;
  static HttpData DayRequest(DateTime date, PuzzleDifficulty);
  Task<ServiceResponse<>> LoadDictionaryIfUsed();
  bool WasSentAtLogin(const BasePuzzle&) const;
  void SetStatusToStarted(const BasePuzzle&);
  // If the server doesn't answer, the next login sends the result, unless the player gave up and may go on playing.
  HttpData KeepResult(const BasePuzzle&, HttpValue result) const;
  void HandOver(const BasePuzzle&, const PuzzleCompleteResult&);

  const Wire::PuzzleEndpoints& Endpoints;

private:
  Task<ServiceResponse<Wire::DailyPuzzleStatisticsModel>> FetchStatistics(HttpData);
  void UpdateCalendar(const BasePuzzle&, const PuzzleCompleteResult&);
};

}
