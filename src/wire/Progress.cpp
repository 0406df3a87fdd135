/*
 * Compiles the JSON descriptions of XP gains and their effects.
 */
#include "wire/Progress.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(MissionAddXpResultModel)
IN_JSON(XpComputeResultModel)
IN_JSON(GiveMeXpResultModel)

}
