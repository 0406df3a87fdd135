#pragma once
#include <memory>

#include "mirel/services/values/BasePuzzle.h"
#include "pelto/api/UriCode.h"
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

// The service of one game, as everybody outside that game sees it. Games derive from BasePuzzleService.
class PuzzleService : public BaseService, public IBootable {
public:
  const PuzzleType Type;

  virtual Task<> LoadOnGoingPuzzles() = 0;  // once, before the other calls
  // A puzzle that was begun on this device comes with its progress.
  virtual Task<PuzzleResponse> GetDaily(DateTime date, PuzzleDifficulty) = 0;
  virtual Task<PuzzleResponse> GetUnlimited() = 0;  // Ok without a puzzle when the server has none
  virtual Task<PuzzleResponse> GetPlayTest();
  // In the present language. The date counts for daily puzzles only.
  virtual bool HasProgress(DateTime date, PuzzlePlayMode) const = 0;
  bool HasUnlimitedProgress() const { return HasProgress({}, PuzzlePlayMode::Unlimited); }

  // Stores the puzzle as it is now, without waiting for the disk. One that was given up or completed is not stored.
  virtual void UpdatePuzzleProgress(BasePuzzle&, TimeSpan elapsed) = 0;
  // Reports a puzzle that was won, lost or given up. On success all services know what that has changed.
  virtual Task<CompleteResponse> Complete(std::shared_ptr<BasePuzzle>) = 0;

  virtual Task<ResultResponse> GetNonSpecificResult(DateTime date, PuzzleDifficulty) = 0;
  Task<ServiceResponse<Wire::DailyPuzzleStatisticsModel>> GetPuzzleStatistics(const BasePuzzle&);

protected:
  PuzzleService(const ServiceUtils&, PuzzleType, const Wire::PuzzleEndpoints&);

  virtual bool UsesWordDictionary() const { return false; }

  // The steps that are the same whatever the game's types are.
  std::string LanguageOfProgress(PuzzlePlayMode) const;
  static HttpData DayRequest(DateTime date, PuzzleDifficulty);
  Task<ServiceResponse<>> LoadDictionaryIfUsed();
  bool WasSentAtLogin(const BasePuzzle&) const;
  void SetStatusToStarted(const BasePuzzle&);
  // Gives the request for a completion. If the server doesn't answer it, the next login sends the result. Who gave up
  // may go on instead.
  HttpData KeepResult(const BasePuzzle&, HttpValue result) const;
  void HandOver(const BasePuzzle&, const PuzzleCompleteResult&);

  const Wire::PuzzleEndpoints& Endpoints;

private:
  Task<ServiceResponse<Wire::DailyPuzzleStatisticsModel>> FetchStatistics(HttpData);
  void UpdateCalendar(const BasePuzzle&, const PuzzleCompleteResult&);
};

}
