/*
 * Decides when tutorials, invitations and banners are due, using stored counters, completed flags
 * and the configuration. LoadFlags has to run first, because the group and banner methods use the
 * records that it loads. For the group invitation, GameCompleted counts, CanShowFacebookGroupModal
 * decides, and showing or accepting it ends the offer. CanShowGoToSocialModal instead both decides
 * and records its decision.
 */
#include "mirel/services/tutorial/GameFlagsService.h"

#include "mirel/services/ads/GameplayBannerDomain.h"
#include "mirel/services/config/ConfigService.h"
#include "mirel/services/levels/PlayerLevelService.h"
#include "mirel/services/missions/BadgesService.h"
#include "mirel/services/social/ProfileService.h"
#include "mirel/services/statistics/GameStatisticsService.h"
#include "mirel/services/tutorial/FacebookGroupModalInfo.h"
#include "mirel/services/tutorial/GoToSocialData.h"
#include "mirel/services/values/GameFacts.h"
#include "pelto/database/SaveLater.h"
#include "wire/Account.h"
#include "wire/api/MirelApiEndpoint.h"

namespace Mirel::Tutorial {

using Config::ConfigService;
using Wire::MirelApiEndpoint;

namespace {

constexpr int JoinedTheGroup = 2;  // the server's number for this action

// Returns the last reached entry in list order, so the list has to be ascending. For 5, 20, 50 and
// 30 games the result is 20; for 3 games it is 0.
int LastThresholdReached(const std::vector<int>& thresholds, int gamesPlayed) {
  int reached = 0;
  for (int threshold : thresholds)
    if (gamesPlayed >= threshold) reached = threshold;
  return reached;
}

}

void GameFlagsService::LoadFlags() {
  facebookGroup_ = FirstOrNewLater<FacebookGroupModalInfo>(Utils.Database);
  gameplayBanner_ = FirstOrNewLater<Ads::GameplayBannerDomain>(Utils.Database);
}

FlagType GameFlagsService::GetFlagTypeByGameMode(PuzzleType game, PuzzlePlayMode mode) {
  auto& facts = FactsOf(game);
  // DailyHard has a flag of its own, and the modes other than PlayTest share the normal tutorial.
  if (mode != PuzzlePlayMode::PlayTest) return mode == PuzzlePlayMode::DailyHard ? facts.HardTutorial : facts.Tutorial;
  if (facts.PlayTestTutorial) return *facts.PlayTestTutorial;
  throw std::out_of_range(fmt::format("type {} has no tutorial in mode {}", int(game), int(mode)));
}

bool GameFlagsService::TutorialCompleted(const BasePuzzle& puzzle) const {
  return CheckFlagCompleted(GetFlagTypeByGameMode(puzzle.Type(), puzzle.PuzzlePlayMode));
}

// A true result uses up the threshold, so call this only when the invitation will really be shown.
bool GameFlagsService::CanShowGoToSocialModal() {
  const auto& config = GetService<ConfigService>().Config().Global.ModalSocial;
  if (!config.Enabled || !config.PuzzlesCompleted) return false;
  // The invitation is meant for players without a profile, so creating one ends it.
  if (GetService<Social::ProfileService>().HasCreatedProfile()) return false;
  if (GetService<Levels::PlayerLevelService>().CurrentPlayerLevel()->Level < config.LevelToShow) return false;

  int gamesPlayed = GetService<Puzzle::GameStatisticsService>().CurrentStatistics.TotalGamesPlayed;
  int threshold = LastThresholdReached(*config.PuzzlesCompleted, gamesPlayed);
  auto shown = FirstOrNewLater<GoToSocialData>(Utils.Database);
  // With 30 games and thresholds 5, 20 and 50, a stored 5 lets the invitation through and becomes
  // 20. The next one is then due at 50. Before the first threshold, 0 is compared with a stored 0,
  // and nothing is shown.
  if (shown->LastPuzzleCompleteShown >= threshold) return false;

  shown->LastPuzzleCompleteShown = threshold;
  SaveLater(Utils.Database, shown);
  return true;
}

void GameFlagsService::GameCompleted() {
  // Counted separately from the statistics' total of games, and only in this record.
  ++facebookGroup_->PuzzlesPlayed;
  SaveLater(Utils.Database, facebookGroup_);
}

bool GameFlagsService::CanShowFacebookGroupModal() const {
  // Either mark is enough to stop the offer: WasShown is set on display, the flag only on
  // acceptance.
  if (CheckFlagCompleted(FlagType::FacebookModalV2) || facebookGroup_->WasShown) return false;
  const auto& config = GetService<ConfigService>().Config().Global.ModalGrupoFacebook;
  return facebookGroup_->PuzzlesPlayed >= config.PuzzlesCompleted;
}

void GameFlagsService::ShowFacebookGroupModal() {
  facebookGroup_->WasShown = true;
  SaveLater(Utils.Database, facebookGroup_);
}

Task<ServiceResponse<Wire::PlayerBadgeModel>> GameFlagsService::AcceptFacebookGroupModal() {
  auto answer =
      co_await Api().Post<Wire::PlayerActionResponse>(MirelApiEndpoint.RewardAction, {{"type", JoinedTheGroup}});
  // On failure neither the flag nor the record changes, so accepting can be tried again.
  if (answer.Fail()) co_return Failure(answer);

  // Also marks the invitation as shown, in case it was accepted without that call.
  ShowFacebookGroupModal();
  CompleteFlag(FlagType::FacebookModalV2);
  GetService<Missions::BadgesService>().AddToBadges(answer.Record->PlayerBadge);
  co_return Success(answer.Record->PlayerBadge, answer);
}

// Hands the reward to the caller and doesn't add it to the wallet here.
Task<ServiceResponse<Wire::RewardModel>> GameFlagsService::AcceptFeedbackSurveyModal() {
  auto answer = co_await Api().Post<Wire::RewardModel>(MirelApiEndpoint.FeedbackSurveyClicked);
  if (answer.Fail()) co_return Failure(answer);
  co_return Success(*answer.Record, answer);
}

void GameFlagsService::AddPuzzleToBannerDomain(const BasePuzzle& puzzle) {
  if (!puzzle.IsDailyRegularOrHard()) return;
  // The first puzzle of a game creates its entry at 0 and raises it to 1.
  ++gameplayBanner_->GameModesToShowBanner[puzzle.Type()];
  SaveLater(Utils.Database, gameplayBanner_);
}

int GameFlagsService::GetCompletedDailyPuzzles(PuzzleType game) const {
  const auto& counts = gameplayBanner_->GameModesToShowBanner;
  // A game without an entry counts as 0, and asking doesn't create one.
  return counts.contains(game) ? counts.at(game) : 0;
}

}
