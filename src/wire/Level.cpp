/*
 * Compiles the JSON description of the player's level, XP and level-up reward.
 */
#include "wire/Level.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PlayerLevelModel)

}
