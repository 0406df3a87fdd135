/*
 * Names the kinds of badges, with Unknown as the zero value, and the origins of collectables.
 */
#pragma once

namespace Mirel::Missions {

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
