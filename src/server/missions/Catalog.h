#pragma once
#include <filesystem>
#include <vector>

#include "server/badges/Badges.h"

namespace Server {

struct Goal {
  Wire::RewardModel Reward(const Call& call) const { return {Coins, Xp, Badge.Describe(call)}; }

  int Amount = 0;
  int Coins = 0, Xp = 0;
  Server::Badge Badge;  // its name and description are also those of the goal
};

// A mission that never ends. Every player has it.
struct Mission {
  Guid Id() const { return Guid::FromName(Guid::One, "mission/" + Name); }

  std::string Name;  // decides what is counted: see `AdvanceMissions`
  bool Secret = false;
  std::vector<Goal> Goals;  // from the smallest amount to the largest
};

struct Season {
  std::string Name;
  int Month = 0;  // 0 if a promo code starts it
  Wire::SeasonalMissionType Type{};
  Server::Goal Goal;
};

struct MissionCatalog {
  explicit MissionCatalog(const std::filesystem::path& folder);
  static const MissionCatalog& Of(const Call&);

  const Season* FindSeason(std::string_view name) const;
  std::optional<Badge> FindBadge(std::string_view identifier) const;

  std::vector<Mission> Missions;
  std::vector<Season> Seasons;
};

}
