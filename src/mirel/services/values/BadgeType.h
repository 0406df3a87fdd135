#pragma once

namespace Mirel::Missions {

// The achievement for which a badge is given.
enum class BadgeType {
  Unknown,
  FixedMission,
  HiddenFixedMission,
  SeasonalCommonMission,
  SeasonalSpecialMission,
  SeasonalInfluencerMission,
  Survey,
};

enum class CollectableOrigin { FixedMission };

}
