/*
 * Passes achievements and scores on to the device's AchievementBoard once the player is
 * authenticated. Before that, each request ends quietly without an effect, so callers needn't
 * check first. Authenticate must therefore have succeeded before anything is loaded or reported.
 */
#include "pelto/plugins/AppleGameCenterManager.h"

#include "platform/device/AchievementBoard.h"
#include "platform/device/SignInNetwork.h"

namespace Pelto {

namespace {

StandIn SignIn("game-centre");

// An achievement without an entry counts as 0 percent, so a first report needs no preparation.
double PercentageOf(const std::string& achievementId) {
  auto& percentages = AchievementBoard::Current().Percentages;
  auto found = percentages.find(achievementId);
  return found == percentages.end() ? 0 : found->second;
}

}

AppleGameCenterManager::AppleGameCenterManager() : supported_(SignInDevice::HasMakersAccount()) {}

Task<bool> AppleGameCenterManager::Authenticate() {
  // A later attempt that fails also takes back an earlier success.
  authenticated_ = co_await SignIn.Answer() == Outcome::Ok;
  co_return authenticated_;
}

void AppleGameCenterManager::EnableHighlights() {
  if (authenticated_) AchievementBoard::Current().Highlights = true;
}

Task<> AppleGameCenterManager::Load(std::string list) {
  if (authenticated_) co_await AchievementBoard::Current().Load(std::move(list));
}

// Adds to what the board has now: 25 reported on top of 40 sets 65. The sum isn't limited here.
Task<> AppleGameCenterManager::ReportAchievementPercentageAdd(std::string achievementId, float percentage) {
  if (!authenticated_) co_return;
  co_await AchievementBoard::Current().SetPercentage(achievementId, PercentageOf(achievementId) + percentage);
}

Task<> AppleGameCenterManager::ReportAchievementPercentageSet(std::string achievementId, float percentage,
                                                              bool canLowerCurrentValue) {
  if (!authenticated_) co_return;
  // After 50, a report of 30 is dropped unless lowering is allowed. An equal value is still sent.
  if (percentage < PercentageOf(achievementId) && !canLowerCurrentValue) co_return;
  co_await AchievementBoard::Current().SetPercentage(achievementId, percentage);
}

Task<> AppleGameCenterManager::AddScoreToLeaderBoard(std::string leaderBoardId, int value) {
  if (authenticated_) co_await AchievementBoard::Current().AddScore(leaderBoardId, value);
}

}
