/*
 * Compiles the JSON descriptions of won badges, permanent missions and seasonal missions.
 */
#include "wire/Missions.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PlayerBadgeModel)
IN_JSON(PlayerBadgeListModel)
IN_JSON(FixedMissionGoalModel)
IN_JSON(PlayerFixedMissionModel)
IN_JSON(PlayerMissionModel)
IN_JSON(PlayerMissionsModel)

}
