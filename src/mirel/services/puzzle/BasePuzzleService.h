#pragma once
#include <set>

#include "mirel/services/puzzle/BasePuzzleResult.h"
#include "mirel/services/puzzle/OnGoingPuzzles.h"
#include "mirel/services/puzzle/PuzzleService.h"
#include "platform/object/Guarded.h"
#include "platform/time/WallClock.h"
#include "wire/api/MirelApiEndpoint.h"
#include "wire/puzzle/Completion.h"

namespace Mirel::Puzzle {

// Fetches, stores and completes the puzzles of one game.
//
// TPuzzle    the puzzle in play; a copy shares nothing with it
// TRecord    the server's record of a finished play
// TRequest   the body of a completion, if it has more members than the record's play
template <std::derived_from<BasePuzzle> TPuzzle, class TRecord, class TRequest = decltype(TRecord::Play)>
class BasePuzzleService : public PuzzleService {
public:
  using Model = decltype(TRecord::Puzzle);
  using Result = PuzzleResult<TPuzzle, decltype(TRecord::Play), decltype(Mirel::ToDomain(TRecord::Stats))>;

  Task<> LoadOnGoingPuzzles() override;
  Task<PuzzleResponse> GetDaily(DateTime date, PuzzleDifficulty) override;
  Task<PuzzleResponse> GetUnlimited() override;
  bool HasProgress(DateTime date, PuzzlePlayMode mode) const override {
    return onGoing_.Has(LanguageOfProgress(mode), date, mode);
  }
  void UpdatePuzzleProgress(BasePuzzle&, TimeSpan elapsed) override;
  Task<CompleteResponse> Complete(std::shared_ptr<BasePuzzle>) override;
  Task<ResultResponse> GetNonSpecificResult(DateTime date, PuzzleDifficulty) override;

protected:
  BasePuzzleService(const ServiceUtils& utils, PuzzleType type, const Wire::PuzzleEndpoints& endpoints)
      : PuzzleService(utils, type, endpoints), onGoing_(utils.Database) {}

  // The data that all puzzles have are already there.
  virtual void ToDomain(const Model&, TPuzzle&) const = 0;
  virtual void InitializePuzzleDomain(TPuzzle&) {}
  // If this returns false, the puzzle starts anew each time it is opened.
  virtual bool ShouldSave(const TPuzzle&) { return true; }
  // Returns the game's own members of the completion. Those that all games have are added later.
  virtual TRequest PrepareCompleteRequestData(const TPuzzle&) const = 0;
  // Says whether the play was won. The result's puzzle is the one just played, or a new one for a past day.
  virtual void InitializePuzzleResult(Result&) const = 0;
  // Overridden by games that need more from the server before a puzzle can be played.
  virtual Task<ServiceResponse<>> LoadWhatItNeeds(std::shared_ptr<TPuzzle>) { return LoadDictionaryIfUsed(); }
  // Overridden by games that store further documents with a puzzle.
  virtual Task<> DoPostOpen(std::shared_ptr<TPuzzle>, const Model&) { return Ready(); }
  virtual void DoPostComplete(const TPuzzle&) {}

  std::shared_ptr<TPuzzle> NewPuzzle(const Model&, DateTime date, PuzzlePlayMode) const;

private:
  Task<PuzzleResponse> PreparePuzzleDomain(Model, DateTime date, PuzzlePlayMode);
  HttpData BeginCompletion(TPuzzle&) const;
  TRequest CompleteRequest(const TPuzzle&) const;
  std::shared_ptr<Result> NewResult(const TRecord&, std::shared_ptr<TPuzzle>) const;
  std::shared_ptr<PuzzleCompleteResult> CreateCompleteDomain(std::shared_ptr<TPuzzle>,
                                                             const Wire::BasePlayerCompleteResult<TRecord>&);

  OnGoingPuzzles<TPuzzle> onGoing_;
  std::optional<Model> nextPuzzleCache_;  // the server sends it with the answer to the last unlimited completion
  std::set<Guid> completed_;
};

}

#include "mirel/services/puzzle/BasePuzzleServiceBodies.h"
