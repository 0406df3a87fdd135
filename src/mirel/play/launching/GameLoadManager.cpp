/*
 * Fetches a puzzle or a finished result and opens its scene. Each public request first checks that
 * no other is running, then starts a coroutine and keeps it in request_. The coroutine fetches the
 * data behind a loading display, and the gameplay paths meet in LaunchPuzzleGameplay, which adds
 * the player's statistics and hands the scene data to the scene manager. A failed fetch opens
 * nothing and leaves the player where they were.
 */
#include "mirel/play/launching/GameLoadManager.h"

#include "mirel/play/Game.h"
#include "mirel/play/scene/PuzzleSceneData.h"
#include "mirel/services/analytics/MirelAnalyticsService.h"
#include "mirel/services/calendar/CalendarService.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/puzzle/AbTestsService.h"
#include "mirel/services/puzzle/BasePuzzleResult.h"
#include "mirel/services/puzzle/PuzzleHubService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/services/tutorial/GameFlagsService.h"
#include "mirel/widgets/loading/ShowLoading.h"
#include "mirel/widgets/routes/PuzzleCompleteSceneData.h"

namespace Mirel::Play {

using Analytics::MirelAnalyticsService;
using Puzzle::PuzzleHubService;

static bool IsOpen(PuzzleStatus status) {
  return status == PuzzleStatus::NotStarted || status == PuzzleStatus::Started;
}

// The status alone decides what opens. With any status but NotStarted, Started or Completed
// nothing happens, and request_ stays as it was.
void GameLoadManager::RequestLoadDailyPuzzle(DailyRequest request, OriginScreen origin) {
  if (IsBusy()) return;
  if (IsOpen(request.Status)) request_ = LoadDailyPuzzleGameplay(request, origin);
  if (request.Status == PuzzleStatus::Completed) request_ = LoadDailyPuzzleResult(request);
}

void GameLoadManager::RequestLoadUnlimitedPuzzle(PuzzleType type, OriginScreen origin) {
  if (!IsBusy()) request_ = LoadOtherPuzzleGameplay(type, PuzzlePlayMode::Unlimited, origin);
}

void GameLoadManager::RequestLoadPlayTestPuzzle(PuzzleType type, OriginScreen origin) {
  if (!IsBusy()) request_ = LoadOtherPuzzleGameplay(type, PuzzlePlayMode::PlayTest, origin);
}

PuzzleStatus GameLoadManager::GetNextPuzzleStatus(const BasePuzzle& finished) const {
  auto* day = GetService<Calendar::CalendarService>().GetDailyState(finished.Type(), finished.Date);
  // Unknown isn't an open status, so a day without data offers no next puzzle.
  if (!day) return PuzzleStatus::Unknown;
  return finished.IsDailyHard() ? day->DailyStatus : day->HardModeStatus;
}

// The player's level before this puzzle counts, because a new hard mode is first announced on the home page.
bool GameLoadManager::HasNextPuzzle(const BasePuzzle& finished) const {
  if (!finished.IsDailyRegularOrHard()) return true;

  auto& hardMode = GetService<Config::ConfigService>().Config().Global.HardMode;
  int level = GetService<Levels::PlayerLevelService>().PreviousPlayerLevel().value().Level;
  // With an unlock level of 5, a player who was at 4 before this puzzle gets no next one, even if
  // the puzzle has just raised them to 5.
  if (hardMode.Enabled && level < hardMode.LevelToUnlock) return false;
  // Without hard mode a regular puzzle has no successor, but a finished hard one can still lead to
  // the regular one.
  if (!hardMode.Enabled && finished.IsDailyRegular()) return false;
  return IsOpen(GetNextPuzzleStatus(finished));
}

// HasNextPuzzle isn't consulted here. If the other difficulty is already completed, its result
// opens instead, and an unknown status opens nothing.
void GameLoadManager::RequestNextPuzzle(const BasePuzzle& finished, OriginScreen origin, int dailyFinished) {
  if (!finished.IsDailyRegularOrHard()) return RequestLoadUnlimitedPuzzle(finished.Type(), origin);
  RequestLoadDailyPuzzle({.Type = finished.Type(),
                          .Date = finished.Date,
                          .Difficulty = finished.IsDailyHard() ? PuzzleDifficulty::Easy : PuzzleDifficulty::Hard,
                          .Status = GetNextPuzzleStatus(finished),
                          .DailyFinished = dailyFinished},
                         origin);
}

// The request is taken by value because the coroutine goes on after the caller has returned. The
// click is reported before the fetch, so it counts even if loading fails.
Task<> GameLoadManager::LoadDailyPuzzleGameplay(DailyRequest request, OriginScreen origin) {
  GetService<MirelAnalyticsService>().daily_puzzle_click(request.Type, request.Date);
  auto response = co_await Loading::ShowLoading(application_, [&] { return FetchDaily(request); }, /*canCancel=*/true);
  if (response.Ok()) LaunchPuzzleGameplay(response.Data, origin);
}

// The puzzle also opens if the statistics of other players can't be fetched.
Task<ServiceResponse<PuzzleSceneData>> GameLoadManager::FetchDaily(DailyRequest request) {
  auto& hub = GetService<PuzzleHubService>();
  auto puzzle = co_await hub.GetDailyPuzzle(request.Date, request.Type, request.Difficulty);
  if (puzzle.Fail()) co_return Failure(puzzle);

  PuzzleSceneData data;
  data.Puzzle = puzzle.Data;
  data.DailyFinished = request.DailyFinished;
  // The statistics serve only this modal, so the second fetch is made just when it is to be shown.
  // If that fails, DailyStatistics keeps its default.
  if (GetService<Puzzle::AbTestsService>().ShouldShowCompletionPercentageModal())
    if (auto statistics = co_await hub.GetDailyPuzzleStatistics(*puzzle.Data); statistics.Ok())
      data.DailyStatistics = statistics.Data;
  co_return Success(data);
}

Task<> GameLoadManager::LoadDailyPuzzleResult(DailyRequest request) {
  auto fetch = [&] {
    return GetService<PuzzleHubService>().GetDailyResult(request.Date, request.Type, request.Difficulty);
  };
  auto response = co_await Loading::ShowLoading(application_, fetch, /*canCancel=*/true);
  if (response.Fail()) co_return;

  GetService<MirelAnalyticsService>().see_puzzle_click(*response.Data->BasePuzzle);
  PuzzleCompleteSceneData data;
  // The request carries no origin, so a result opens as if from the home page, whichever screen
  // asked for it.
  data.OriginScene = OriginScreen::Home;
  data.Result = response.Data;
  application_->GetManager<SceneManager>().Push(data);
}

// The lambda refers to locals of this coroutine. They live on in its frame while the fetch is
// awaited.
Task<> GameLoadManager::LoadOtherPuzzleGameplay(PuzzleType type, PuzzlePlayMode mode, OriginScreen origin) {
  auto& hub = GetService<PuzzleHubService>();
  bool unlimited = mode == PuzzlePlayMode::Unlimited;
  auto fetch = [&] { return unlimited ? hub.GetUnlimitedPuzzle(type) : hub.GetPlayTestPuzzle(type); };
  auto response = co_await Loading::ShowLoading(application_, fetch, /*canCancel=*/unlimited);
  // A successful response can still come without a puzzle, which LaunchPuzzleGameplay would
  // dereference.
  if (response.Fail() || !response.Data) co_return;

  PuzzleSceneData data;
  data.Puzzle = response.Data;
  LaunchPuzzleGameplay(data, origin);
}

// Expects data.Puzzle to be set and fills in the rest. The puzzle's type must have an entry in the
// statistics, as the pointer is dereferenced at once.
void GameLoadManager::LaunchPuzzleGameplay(PuzzleSceneData data, OriginScreen origin) {
  auto& puzzle = *data.Puzzle;
  auto& statistic = *GetService<Puzzle::GameStatisticsService>().CurrentStatistics.GetGameStatistic(puzzle.Type());
  data.Scene = GetService<GameCatalog>().Of(puzzle.Type()).SceneName;
  data.PromptTutorial = !GetService<Tutorial::GameFlagsService>().TutorialCompleted(puzzle);
  data.Streak = statistic.CurrentWinSequence;
  data.TotalGamePlayed = statistic.GamesPlayed;
  GetService<MirelAnalyticsService>().gameplay_open(puzzle, puzzle.BoardId());

  auto& scenes = application_->GetManager<SceneManager>();
  // From the result screen the new game takes that screen's place, so finished games don't pile up
  // on the stack. From the home page it goes on top, and leaving it leads back there. Other
  // origins are rejected.
  if (origin == OriginScreen::Complete) return scenes.Replace(std::move(data));
  if (origin == OriginScreen::Home) return scenes.Push(std::move(data));
  throw std::out_of_range("originScreen");
}

}
