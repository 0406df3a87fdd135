/*
 * Starts the reports without waiting for them: the methods call the reporter, if there is one, and
 * detach its task. Puzzles and stars go through AddStep, so a repeated call counts twice, while a
 * streak is a total and goes through SetSteps.
 */
#include "mirel/services/achievements/ExternalAchievementsService.h"

#include "mirel/services/achievements/AchievementsReporter.h"

namespace Mirel::Account {

void ExternalAchievementsService::TryAuthenticate() {
  if (reporter_) reporter_->TryAuthenticate().Detach();
}

void ExternalAchievementsService::ReportPuzzleAchievement(Wire::PuzzleType type, bool wonPuzzle, bool hardMode) {
  if (reporter_) reporter_->AddStep(Achievements::GetPuzzlePlay(type, wonPuzzle, hardMode)).Detach();
}

void ExternalAchievementsService::ReportStarAchievement() {
  if (reporter_) reporter_->AddStep(Achievements::GetStar()).Detach();
}

void ExternalAchievementsService::ReportDailyStreakAchievement(int currentStreak) {
  if (reporter_) reporter_->SetSteps(Achievements::GetDailyStreak(), currentStreak).Detach();
}

void ExternalAchievementsService::AddLeaderBoardScore(std::string_view leaderBoardId, int value) {
  // The id is copied because the detached task may outlive the caller's text.
  if (reporter_) reporter_->AddLeaderBoardScore(std::string(leaderBoardId), value).Detach();
}

}
