#include "platform/device/AchievementBoard.h"

#include "platform/device/StandIn.h"
#include "platform/frame/Engine.h"

namespace Platform {

namespace {

StandIn Report("achievements");

}

AchievementBoard& AchievementBoard::Current() { return Engine::Current().Only<AchievementBoard>(); }

Task<bool> AchievementBoard::Increment(std::string achievement, int steps) {
  if (co_await Report.Answer() != Outcome::Ok) co_return false;
  // Steps add up, as scores do: reports of 2 and 3 make 5. A percentage replaces the earlier one.
  Steps[achievement] += steps;
  co_return true;
}

Task<bool> AchievementBoard::SetPercentage(std::string achievement, double percentage) {
  if (co_await Report.Answer() != Outcome::Ok) co_return false;
  Percentages[achievement] = percentage;
  co_return true;
}

Task<bool> AchievementBoard::AddScore(std::string leaderboard, int score) {
  if (co_await Report.Answer() != Outcome::Ok) co_return false;
  Scores[leaderboard] += score;
  co_return true;
}

Task<bool> AchievementBoard::Load(std::string list) {
  if (co_await Report.Answer() != Outcome::Ok) co_return false;
  Loaded.push_back(std::move(list));
  co_return true;
}

}
