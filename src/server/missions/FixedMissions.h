#pragma once
#include "server/missions/Catalog.h"

namespace Server {

// How far a player is with the missions that never end.
class FixedMissions : public PlayerStore {
public:
  using Models = std::vector<Wire::PlayerFixedMissionModel>;
  static const char* const Tables;

  FixedMissions(const Call& call, const Player& player) : PlayerStore(player), call_(call) {}

  void CountOne(std::string_view mission);
  void RaiseTo(std::string_view mission, int amount);  // for missions that ask for a record

  Wire::PlayerFixedMissionModel Describe(const Mission&) const;
  Models All() const;
  // Those that changed since the last time. The answer to a repeated call has them all, as the first one was lost.
  Models TakeChanged(bool isRepetition = false);

  std::vector<const Mission*> ToCollect() const;
  void Claim(const std::vector<const Mission*>&);  // moves each on by one goal; they must be to collect
  std::vector<const Goal*> LastClaim() const;
  const Goal* LastClaimed(const Mission&) const;  // null before the first claim

private:
  struct Progress {
    std::string Mission;
    int Amount = 0;
    int Claimed = 0;  // goals
    bool Changed = false, InLastClaim = false;
  };
  using Standing = std::vector<std::pair<const Mission&, Progress>>;

  const std::vector<Mission>& Missions() const { return MissionCatalog::Of(call_).Missions; }
  Standing Load() const;  // of every mission
  Progress Load(const Mission&) const;
  Wire::PlayerFixedMissionModel Describe(const Mission&, const Progress&) const;

  const Call& call_;
};

}
