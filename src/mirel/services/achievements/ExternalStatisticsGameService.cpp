/*
 * Passes the game's reports on to ExternalAchievementsService, which is looked up anew for each
 * call.
 */
#include "mirel/services/achievements/ExternalStatisticsGameService.h"

#include "mirel/services/achievements/Achievements.h"
#include "mirel/services/achievements/ExternalAchievementsService.h"

namespace Mirel::Account {

void ExternalStatisticsGameService::ReportPuzzleAchievement(Wire::PuzzleType type, bool wonPuzzle, bool hardMode) {
  GetService<ExternalAchievementsService>().ReportPuzzleAchievement(type, wonPuzzle, hardMode);
}

void ExternalStatisticsGameService::ReportStarAchievement() {
  GetService<ExternalAchievementsService>().ReportStarAchievement();
}

void ExternalStatisticsGameService::ReportDailyStreakAchievement(int currentStreak) {
  GetService<ExternalAchievementsService>().ReportDailyStreakAchievement(currentStreak);
}

// The gain goes to the "weekly_xp" board, the one that the Game Center reporter loads after
// signing in. With Play Games it has no effect, as that reporter keeps the empty default.
void ExternalStatisticsGameService::AddXpLeaderBoardScore(int xpGained) {
  GetService<ExternalAchievementsService>().AddLeaderBoardScore(Achievements::WeeklyXpLeaderboard, xpGained);
}

}
