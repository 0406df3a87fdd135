#pragma once
#include "mirel/services/Mirel.h"
#include "wire/Missions.h"

namespace Mirel::Missions {

using FixedMission = Wire::PlayerFixedMissionModel;
using SeasonalMission = Wire::PlayerMissionModel;

bool ToCollect(const FixedMission&);
bool ShouldShow(const FixedMission&);  // a secret mission is shown only while its reward can be collected
bool IsOngoing(const SeasonalMission&);
bool IsSpecial(const SeasonalMission&);     // also true for a mission that a promo code has started
TimeSpan Duration(const SeasonalMission&);  // the time that is left; negative after the mission's end

// Returns a type such as "achievement_hidden" or "mission_special".
std::string_view GetAnalyticsType(const FixedMission&);
std::string_view GetAnalyticsType(const SeasonalMission&);  // throws for an unknown type

// Returns a number from 0 to 1.
float Progress(int amount, int target);
float Progress(const FixedMission&);
float Progress(const SeasonalMission&);

// Missions that were started by a code come before special ones, and those before common ones.
std::optional<SeasonalMission> MostImportant(const std::vector<SeasonalMission>&);

class PlayerMissions {
public:
  PlayerMissions() = default;
  explicit PlayerMissions(Wire::PlayerMissionsModel);

  // The missions that are shown. Those with a reward to collect come first, the others follow by their progress.
  const std::vector<FixedMission>& FixedMissions() const { return fixedMissions_; }
  const std::vector<SeasonalMission>& SeasonalMissions() const { return seasonalMissions_; }

  int CountToCollect() const;
  bool HasFixedMissionToCollect() const { return BootedWithMissionsToCollect || CountToCollect() > 0; }

  void ClaimAllFixedMissions();
  // Both functions add the mission, or replace the copy that is there.
  void UpdateFixedMission(const FixedMission&);
  void UpdateSeasonalMission(const SeasonalMission&);

  bool BootedWithMissionsToCollect = false;  // the login's answer, which counts until the missions were requested

private:
  void Order();

  std::vector<FixedMission> fixedMissions_;
  std::vector<SeasonalMission> seasonalMissions_;
};

}
