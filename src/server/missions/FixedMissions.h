#pragma once
#include "server/missions/Catalog.h"

namespace Server {

class FixedMissions : public PlayerStore {
public:
  using Models = std::vector<Wire::PlayerFixedMissionModel>;
  static const char* const Tables;

  FixedMissions(const Call& call, const Player& player) : PlayerStore(player), call_(call) {}

  void CountOne(std::string_view mission);
  void RaiseTo(std::string_view mission, int amount);  // used by missions that ask for a record

  Wire::PlayerFixedMissionModel Describe(const Mission&) const;
  Models All() const;
  // Returns the missions that have changed since the last call. A repetition returns all, because an answer was lost.
  Models TakeChanged(bool isRepetition = false);

  std::vector<const Mission*> ToCollect() const;
  void Claim(const std::vector<const Mission*>&);  // moves each mission on to its next goal; all must be to collect
  std::vector<const Goal*> LastClaim() const;
  const Goal* LastClaimed(const Mission&) const;  // null if no goal was claimed yet

private:
  struct Progress {
    std::string Mission;
    int Amount = 0;
    int Claimed = 0;  // how many goals were claimed
    bool Changed = false, InLastClaim = false;
  };
  using Standing = std::vector<std::pair<const Mission&, Progress>>;

  const std::vector<Mission>& Missions() const { return MissionCatalog::Of(call_).Missions; }
  Standing Load() const;
  Progress Load(const Mission&) const;
  Wire::PlayerFixedMissionModel Describe(const Mission&, const Progress&) const;

  const Call& call_;
};

}
