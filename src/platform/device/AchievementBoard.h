#pragma once
#include <map>
#include <string>
#include <vector>

#include "platform/task/Task.h"

namespace Platform {

// Stands in for achievements and leaderboards. If "achievements" is set to fail or refuse, it takes no reports.
class AchievementBoard : public Object {
public:
  static AchievementBoard& Current();

  // Each of these returns whether the report was taken.
  Task<bool> Increment(std::string achievement, int steps);
  Task<bool> SetPercentage(std::string achievement, double percentage);
  Task<bool> AddScore(std::string leaderboard, int score);

  Task<bool> Load(std::string list);  // loads "achievements" or a leaderboard before the player opens it

  std::map<std::string, int> Steps, Scores;
  std::map<std::string, double> Percentages;
  std::vector<std::string> Loaded;
  bool Highlights = false;  // the device marks what is new
};

}
