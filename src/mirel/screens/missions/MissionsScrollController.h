#pragma once
#include "mirel/screens/missions/MissionCards.h"
#include "pelto/lists/RecyclableScrollRect.h"

namespace Mirel::Missions {

// The list of missions: the seasonal ones at its head, then a cell for each fixed one.
class MissionsScrollController : public RecyclableScrollController<FixedMissionController> {
public:
  static MissionsScrollController& Add(Builder& column);

  void UpdateData(const PlayerMissions&);  // the list stays where it was scrolled to
  void Refresh();                          // after something at its head or foot has come or gone

  Ref<Node> Head, Foot;
  std::function<void(FixedMission)> OnCollect;

private:
  int GetItemCount() const override { return int(missionCards_.size()); }
  void SetCell(FixedMissionController&, int index) override;
  void UpdateSeasonalCard(const SeasonalMission&);

  std::vector<FixedMission> missionCards_;
  std::vector<Ref<SeasonalMissionController>> seasonalCards_;
};

}
