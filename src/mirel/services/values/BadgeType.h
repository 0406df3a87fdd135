#pragma once

namespace Mirel::Missions {

// What a badge is given for.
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
