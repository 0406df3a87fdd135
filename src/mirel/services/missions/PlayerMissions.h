#pragma once
#include "mirel/services/Mirel.h"
#include "wire/Missions.h"

namespace Mirel::Missions {

using FixedMission = Wire::PlayerFixedMissionModel;
using SeasonalMission = Wire::PlayerMissionModel;

bool ToCollect(const FixedMission&);
bool ShouldShow(const FixedMission&);  // a secret one only while it is to collect
bool IsOngoing(const SeasonalMission&);
bool IsSpecial(const SeasonalMission&);     // or started by a promo code
TimeSpan Duration(const SeasonalMission&);  // what is left; negative after its end

// "achievement_hidden", "mission_special"
std::string_view GetAnalyticsType(const FixedMission&);
std::string_view GetAnalyticsType(const SeasonalMission&);  // an error for an unknown type

// From 0 to 1.
float Progress(int amount, int target);
float Progress(const FixedMission&);
float Progress(const SeasonalMission&);

// The first of the highest kind: started by a code, special, common.
std::optional<SeasonalMission> MostImportant(const std::vector<SeasonalMission>&);

class PlayerMissions {
public:
  PlayerMissions() = default;
  explicit PlayerMissions(Wire::PlayerMissionsModel);

  // Only those that are shown: first those to collect, then by their progress.
  const std::vector<FixedMission>& FixedMissions() const { return fixedMissions_; }
  const std::vector<SeasonalMission>& SeasonalMissions() const { return seasonalMissions_; }

  int CountToCollect() const;
  bool HasFixedMissionToCollect() const { return BootedWithMissionsToCollect || CountToCollect() > 0; }

  void ClaimAllFixedMissions();
  // Both replace the copy of the same mission, if there is one.
  void UpdateFixedMission(const FixedMission&);
  void UpdateSeasonalMission(const SeasonalMission&);

  bool BootedWithMissionsToCollect = false;  // what the login said; it holds until the whole list is known

private:
  void Order();

  std::vector<FixedMission> fixedMissions_;
  std::vector<SeasonalMission> seasonalMissions_;
};

}
