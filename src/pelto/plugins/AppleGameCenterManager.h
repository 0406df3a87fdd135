/*
 * Declares the access to achievements and leaderboards, whose requests take effect only after
 * Authenticate has returned true. Supported and Authenticated are independent: the first is fixed
 * at construction, the second changes with each attempt.
 */
#pragma once
#include <string>

#include "pelto/service/PluginManagers.h"
#include "platform/task/Task.h"

namespace Pelto {

// Achievements and leaderboards on a device without a games service. The stand-in is "game-centre".
class AppleGameCenterManager : public Object, public IPluginManager {
public:
  AppleGameCenterManager();

  bool Supported() const override { return supported_; }
  bool Authenticated() const { return authenticated_; }
  Task<bool> Authenticate();

  void EnableHighlights();
  Task<> LoadAchievements() { return Load("achievements"); }
  Task<> LoadLeaderBoard(std::string leaderBoardId) { return Load(std::move(leaderBoardId)); }

  Task<> ReportAchievementPercentageAdd(std::string achievementId, float percentage);
  Task<> ReportAchievementPercentageSet(std::string achievementId, float percentage, bool canLowerCurrentValue);
  Task<> AddScoreToLeaderBoard(std::string leaderBoardId, int value);

private:
  // Achievements and leaderboards share this path and differ just in the name of the list.
  Task<> Load(std::string list);

  bool supported_;
  bool authenticated_ = false;
};

}
