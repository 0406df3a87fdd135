/*
 * Contains the bodies of the service template that takes a puzzle from the server's model to its
 * counted result. GetDaily and GetUnlimited fetch a model, and PreparePuzzleDomain merges it with
 * stored progress. UpdatePuzzleProgress saves while the player plays, and Complete sends the
 * result and then drops the stored puzzle. Ids in completed_ block late saves, and
 * nextPuzzleCache_ spares the next unlimited request.
 */
#pragma once
#include "mirel/services/puzzle/BasePuzzleService.h"

namespace Mirel::Puzzle {

// Removes the puzzles whose results the login has just sent. The game was closed before it had the server's answer.
template <std::derived_from<BasePuzzle> P, class R, class Q>
Task<> BasePuzzleService<P, R, Q>::LoadOnGoingPuzzles() {
  co_await onGoing_.Load();
  for (auto& puzzle : onGoing_.All())
    if (WasSentAtLogin(puzzle)) onGoing_.Remove(puzzle.Id);
}

template <std::derived_from<BasePuzzle> P, class R, class Q>
Task<PuzzleResponse> BasePuzzleService<P, R, Q>::GetDaily(DateTime date, PuzzleDifficulty difficulty) {
  auto answer = co_await Api().template Post<Model>(Endpoints.Get, DayRequest(date, difficulty));
  if (answer.Fail()) co_return Failure(answer);

  auto prepared = co_await PreparePuzzleDomain(std::move(*answer.Record), date, DailyModeOf(difficulty));
  // The status changes only once the puzzle can really be played, not if something it needs failed
  // to load.
  if (prepared.Ok()) SetStatusToStarted(*prepared.Data);
  co_return prepared;
}

template <std::derived_from<BasePuzzle> P, class R, class Q>
Task<PuzzleResponse> BasePuzzleService<P, R, Q>::GetUnlimited() {
  // This is a copy. The cache is cleared only after the preparation has succeeded, so a failed
  // attempt can be repeated with the same puzzle.
  auto model = nextPuzzleCache_;
  if (!model) {
    auto answer = co_await Api().template Post<std::optional<Model>>(Endpoints.GetUnlimited);
    if (answer.Fail()) co_return Failure(answer);
    // The server may have no puzzle to give. That is a success with a null puzzle, which callers
    // have to tell apart from a failure.
    if (!answer.Record) co_return PuzzleResponse(nullptr, answer);
    model = std::move(answer.Record);
  }
  auto prepared = co_await PreparePuzzleDomain(std::move(*model), WallClock::Now(), PuzzlePlayMode::Unlimited);
  if (prepared.Ok()) nextPuzzleCache_.reset();
  co_return prepared;
}

template <std::derived_from<BasePuzzle> P, class R, class Q>
Task<PuzzleResponse> BasePuzzleService<P, R, Q>::PreparePuzzleDomain(Model model, DateTime date, PuzzlePlayMode mode) {
  auto fresh = NewPuzzle(model, date, mode);
  // From here on only the opened puzzle counts, since it may carry earlier progress. The fresh one
  // serves as the starting point and for asking ShouldSave.
  auto puzzle = co_await onGoing_.Open(fresh, LanguageOfProgress(mode), ShouldSave(*fresh));
  co_await DoPostOpen(puzzle, model);
  if (auto loaded = co_await LoadWhatItNeeds(puzzle); loaded.Fail()) co_return Failure(loaded);

  // This comes last, so that a game can rely on its further documents and on whatever
  // LoadWhatItNeeds has fetched.
  InitializePuzzleDomain(*puzzle);
  co_return PuzzleResponse(puzzle, Success());
}

template <std::derived_from<BasePuzzle> P, class R, class Q>
std::shared_ptr<P> BasePuzzleService<P, R, Q>::NewPuzzle(const Model& model, DateTime date, PuzzlePlayMode mode) const {
  auto puzzle = std::make_shared<P>();
  puzzle->PuzzleId = model.Id;
  puzzle->Assinatura = model.Assinatura;
  puzzle->Date = date;
  puzzle->Language = model.Language;
  // Country is copied only for models that have such a member. For the others this line isn't
  // compiled.
  if constexpr (requires { model.Country; }) puzzle->Country = model.Country;
  puzzle->PuzzlePlayMode = mode;
  puzzle->LastTimeOpened = WallClock::UtcNow();
  // The game's own conversion runs after the common members are set, so it can read them.
  ToDomain(model, *puzzle);
  return puzzle;
}

template <std::derived_from<BasePuzzle> P, class R, class Q>
void BasePuzzleService<P, R, Q>::UpdatePuzzleProgress(BasePuzzle& puzzle, TimeSpan elapsed) {
  // A finished puzzle has been removed from the store. Without the check on completed_, a late
  // call, for instance from a running timer, would save it again.
  if (puzzle.IsPlayTest() || puzzle.GaveUp || completed_.contains(puzzle.Id)) return;
  puzzle.ElapsedTime = elapsed;
  auto& own = dynamic_cast<P&>(puzzle);
  // This comes before the save, so that the EndedOn it sets is stored with the puzzle.
  if (own.HasEnded()) BeginCompletion(own);  // stored now, because the game may be closed during the last animation
  if (ShouldSave(own)) onGoing_.Save(own);
}

template <std::derived_from<BasePuzzle> P, class R, class Q>
Task<CompleteResponse> BasePuzzleService<P, R, Q>::Complete(std::shared_ptr<BasePuzzle> played) {
  // The new pointer shares ownership with the old one, so the puzzle stays alive during the waits
  // below. A puzzle of another game makes the cast throw std::bad_cast.
  auto puzzle = std::shared_ptr<P>(played, &dynamic_cast<P&>(*played));
  // The request is built and handed to KeepResult before the first wait. If sending fails, the
  // puzzle is neither marked as completed nor removed, and Complete can be called again.
  auto request = BeginCompletion(*puzzle);

  if (puzzle->IsDailyRegularOrHard()) {
    auto answer = co_await Api().template Post<Wire::BasePlayerCompleteResult<R>>(Endpoints.Complete, request);
    if (answer.Fail()) co_return Failure(answer);
    co_return Success(CreateCompleteDomain(puzzle, *answer.Record), answer);
  }
  using Answer = Wire::BasePlayerCompleteUnlimitedResult<R, Model>;
  auto answer = co_await Api().template Post<Answer>(Endpoints.CompleteUnlimited, request);
  if (answer.Fail()) co_return Failure(answer);
  // The answer replaces the cache even if it brings no next puzzle. In that case GetUnlimited asks
  // the server.
  nextPuzzleCache_ = std::move(answer.Record->NextPuzzle);
  co_return Success(CreateCompleteDomain(puzzle, *answer.Record), answer);
}

template <std::derived_from<BasePuzzle> P, class R, class Q>
HttpData BasePuzzleService<P, R, Q>::BeginCompletion(P& puzzle) const {
  // The day is set only once, although this runs both for the last move and for each attempt to
  // send. A puzzle finished on 3 May at 23:59 and sent after midnight still counts for 3 May.
  if (puzzle.EndedOn == DateTime()) puzzle.EndedOn = WallClock::Today();
  return KeepResult(puzzle, CompleteRequest(puzzle));
}

template <std::derived_from<BasePuzzle> P, class R, class Q>
Q BasePuzzleService<P, R, Q>::CompleteRequest(const P& puzzle) const {
  auto request = PrepareCompleteRequestData(puzzle);
  // These members are set after the game's own, so they replace anything the game has put there.
  request.Puzzle = puzzle.PuzzleId;
  request.Assinatura = puzzle.Assinatura;
  request.Date = DateTimeOffset(puzzle.Date);
  request.DataDoPlayer = DateTimeOffset(puzzle.EndedOn);
  request.Elapsed = puzzle.ElapsedTime;
  request.GaveUp = puzzle.GaveUp;
  return request;
}

// The server has counted the puzzle. Even if the other services can't be updated now, the player sees the result.
template <std::derived_from<BasePuzzle> P, class R, class Q>
std::shared_ptr<PuzzleCompleteResult> BasePuzzleService<P, R, Q>::CreateCompleteDomain(
    std::shared_ptr<P> puzzle, const Wire::BasePlayerCompleteResult<R>& record) {
  auto result = std::make_shared<PuzzleCompleteResult>(NewResult(record.PlayResult, puzzle), record.Carteira,
                                                       record.XpComputeResult, record.UpdatedFixedMissions,
                                                       record.Chama, record.Prizes);
  // The id is noted before the puzzle is removed, so that UpdatePuzzleProgress can't store it
  // again afterwards.
  completed_.insert(puzzle->Id);
  onGoing_.Remove(puzzle->Id);
  // A game's own tidying up must not cost the player the result, so an error in it is kept from
  // stopping HandOver and the return.
  Guarded("A game failed to tidy up after its puzzle", [&] { DoPostComplete(*puzzle); });
  HandOver(*puzzle, *result);
  return result;
}

template <std::derived_from<BasePuzzle> P, class R, class Q>
Task<ResultResponse> BasePuzzleService<P, R, Q>::GetNonSpecificResult(DateTime date, PuzzleDifficulty difficulty) {
  auto answer = co_await Api().template Post<R>(Endpoints.Result, DayRequest(date, difficulty));
  if (answer.Fail()) co_return Failure(answer);

  // The puzzle is built from the record alone. It isn't opened in the store, so a look at a past
  // day leaves stored progress as it is.
  auto puzzle = NewPuzzle(answer.Record->Puzzle, date, DailyModeOf(difficulty));
  co_return ResultResponse(NewResult(*answer.Record, puzzle), answer);
}

template <std::derived_from<BasePuzzle> P, class R, class Q>
auto BasePuzzleService<P, R, Q>::NewResult(const R& record, std::shared_ptr<P> puzzle) const
    -> std::shared_ptr<Result> {
  auto result = std::make_shared<Result>();
  result->BasePuzzle = std::move(puzzle);
  result->Play = record.Play;
  // Assigns into the statistics object that the constructor of the result has made.
  result->Stats() = Mirel::ToDomain(record.Stats);
  result->Elapsed = record.Play.Elapsed;
  result->TotalGamesPlayed = record.TotalGamesPlayed;
  result->TotalDaysCompleted = record.TotalDaysCompleted;
  result->TotalDailyGoalCompleted = record.TotalDailyGoalCompleted;
  // The game decides about victory last, when the puzzle, the play and the totals are all filled
  // in.
  InitializePuzzleResult(*result);
  return result;
}

}
