#pragma once
#include "mirel/screens/missions/MissionCards.h"
#include "pelto/lists/RecyclableScrollRect.h"

namespace Mirel::Missions {

// A list with a cell for each fixed mission. The cards of the seasonal missions are above the cells.
class MissionsScrollController : public RecyclableScrollController<FixedMissionController> {
public:
  static MissionsScrollController& Add(Builder& column);

  void UpdateData(const PlayerMissions&);  // doesn't change the scroll position
  void Refresh();  // must be called after something was shown or hidden before or after the cards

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
