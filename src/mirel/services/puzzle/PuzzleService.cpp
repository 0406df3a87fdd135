/*
 * Does the work around a completed puzzle that the games' services have in common, and fetches a
 * day's statistics. KeepResult comes first: it stores the completion for a later retry and returns
 * the body of the request. HandOver needs the server's result, so it comes after a successful
 * answer; it drops the stored completion and passes the rewards and counts on to the other
 * services.
 */
#include "mirel/services/puzzle/PuzzleService.h"

#include "mirel/services/achievements/ExternalStatisticsGameService.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/dictionary/WordDictionaryService.h"
#include "mirel/services/flame/FlameService.h"
#include "mirel/services/locale/LocaleService.h"
#include "mirel/services/missions/MissionsService.h"
#include "mirel/services/prizes/PrizeService.h"
#include "mirel/services/puzzle/BasePuzzleResult.h"
#include "mirel/services/puzzle/UnsentResultsService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/services/values/GameFacts.h"
#include "platform/object/Guarded.h"
#include "platform/time/WallClock.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Puzzle {

PuzzleService::PuzzleService(const ServiceUtils& utils, PuzzleType type, const Wire::PuzzleEndpoints& endpoints)
    : BaseService(utils), Type(type), Endpoints(endpoints) {}

// This isn't a coroutine, so the exception leaves the call itself and not the awaited task.
Task<PuzzleResponse> PuzzleService::GetPlayTest() { throw std::logic_error("Play Test is not implemented"); }

Task<ServiceResponse<Wire::DailyPuzzleStatisticsModel>> PuzzleService::GetPuzzleStatistics(const BasePuzzle& puzzle) {
  // The puzzle is read here, before anything is awaited, so the caller's reference needn't outlive
  // this call. FetchStatistics takes the request by value for the same reason: its coroutine keeps
  // its own copy while it waits.
  auto request = DayRequest(puzzle.Date, GetDifficulty(puzzle.PuzzlePlayMode));
  return FetchStatistics(request.AddField("gameMode", int(puzzle.Type())));
}

Task<ServiceResponse<Wire::DailyPuzzleStatisticsModel>> PuzzleService::FetchStatistics(HttpData request) {
  constexpr auto call = Wire::MirelApiEndpoint.GetDailyPuzzleStatistics;
  auto answer = co_await Api().Post<Wire::DailyPuzzleStatisticsModel>(call, request);
  if (answer.Fail()) co_return Failure(answer);
  co_return Success(*answer.Record, answer);
}

// Returns an empty code if the puzzle is the same in all languages, so that the player can go on with it in each.
std::string PuzzleService::LanguageOfProgress(PuzzlePlayMode mode) const {
  // Unlimited puzzles keep the language code even in a game without words, so their progress isn't
  // shared between languages.
  if (!FactsOf(Type).HasWords && mode != PuzzlePlayMode::Unlimited) return {};
  return GetService<Locale::LocaleService>().Locale().Language.Code;
}

HttpData PuzzleService::DayRequest(DateTime date, PuzzleDifficulty difficulty) {
  return {{"date", DateTimeOffset(date)}, {"difficulty", int(difficulty)}};
}

Task<ServiceResponse<>> PuzzleService::LoadDictionaryIfUsed() {
  // A game without a dictionary succeeds at once, so callers can await this without asking first.
  if (!UsesWordDictionary()) co_return Success();
  co_return co_await GetService<WordDictionaryService>().LoadDictionary();
}

bool PuzzleService::WasSentAtLogin(const BasePuzzle& puzzle) const {
  // The list of sent ids is in memory, so this is true only for results that UnsentResultsService
  // sent since the app started.
  return GetService<UnsentResultsService>().HasSent(puzzle.Id);
}

void PuzzleService::SetStatusToStarted(const BasePuzzle& puzzle) {
  GetService<Calendar::CalendarService>().SetStatusToStarted(puzzle);
}

HttpData PuzzleService::KeepResult(const BasePuzzle& puzzle, HttpValue result) const {
  // Set before the server answers, so a result that can't be sent yet still counts when
  // PlayTestOfferService checks whether the player has played today.
  GetService<Calendar::CalendarService>().PlayedToday = true;
  auto& call = puzzle.IsUnlimited() ? Endpoints.CompleteUnlimited : Endpoints.Complete;
  // The address and support code are stored with the result, so that it can be sent later without
  // this service. All modes but daily hard are recorded as Easy, unlimited ones too.
  UnsentResult completion{
      .Puzzle = puzzle.Id,
      .Call = std::string(call.Uri),
      .SupportCode = call.SupportCode,
      .Result = std::move(result.Node),
      .Difficulty = puzzle.IsDailyHard() ? PuzzleDifficulty::Hard : PuzzleDifficulty::Easy,
  };
  // Keep receives a copy, so the completion is still whole when the request is built from it. The
  // first attempt and a later retry thus send the same body.
  if (!puzzle.GaveUp) GetService<UnsentResultsService>().Keep(completion);
  return completion.Request();
}

void PuzzleService::HandOver(const BasePuzzle& puzzle, const PuzzleCompleteResult& result) {
  // Each service gets its own guarded step, to keep the failure of one apart from the updates of
  // the others.
  auto step = [](auto handOver) { Guarded("A service failed to take over a completion", handOver); };
  auto& statistics = GetService<GameStatisticsService>().CurrentStatistics;

  // This comes before the other updates: the server already has the result, and whatever happens
  // below, the next login mustn't send it again.
  GetService<UnsentResultsService>().Forget(puzzle.Id);
  if (puzzle.EndedOn == WallClock::Today())  // an earlier day's puzzle doesn't change today's flame
    step([&] { GetService<Flame::FlameService>().SetFlame(result.PlayerFlame, /*puzzleCompleted=*/true); });
  step([&] { GetService<Coins::PrizeService>().SetPrizes(result.Prizes); });
  statistics.AddTotalGamesPlayed();
  step([&] {
    GetService<Missions::MissionsService>().UpdateMissionsState(result.XpComputeResult, result.Carteira,
                                                                result.UpdatedFixedMissions);
  });
  step([&] { statistics.UpdateGameStatistic(result.PlayResult->Statistics, Type); });
  if (puzzle.IsDailyRegularOrHard()) step([&] { UpdateCalendar(puzzle, result); });
  step([&] {
    auto& achievements = GetService<Account::ExternalStatisticsGameService>();
    achievements.ReportPuzzleAchievement(Type, puzzle.Vitoria(), puzzle.IsDailyHard());
    if (Calendar::CalendarService::IsPuzzleFromToday(puzzle))
      achievements.AddXpLeaderBoardScore(result.XpComputeResult.XpGained);
  });
}

// Reports at most one milestone of the day. The goal comes before the star.
void PuzzleService::UpdateCalendar(const BasePuzzle& puzzle, const PuzzleCompleteResult& result) {
  auto* day = GetService<Calendar::CalendarService>().UpdateCompletedPuzzle(puzzle);
  if (!day) return;

  auto& analytics = GetService<Analytics::MirelAnalyticsService>();
  // The tests are for equality, so a milestone is reported by the completion that reaches it and
  // not by later ones. With targets of 3 and 5, the third puzzle reports the goal and the fifth
  // the star; the fourth goes on to the purple star check. If both targets are equal, only the
  // goal is reported.
  if (day->FinishedPuzzles == day->TargetPuzzles)
    analytics.DailyGoal(day->DateUtc, result.PlayResult->TotalDailyGoalCompleted);
  else if (day->FinishedPuzzles == day->TargetPuzzlesEstrela)
    analytics.DailyStar(day->DateUtc, result.PlayResult->TotalDaysCompleted, day->TargetPuzzlesEstrela);
  else if (day->HasPurpleStar())
    analytics.PurpleStar(day->DateUtc);
}

}
