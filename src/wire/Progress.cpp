#include "wire/Progress.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PlayerLevelModel)
IN_JSON(MissionAddXpResultModel)
IN_JSON(XpComputeResultModel)
IN_JSON(GiveMeXpResultModel)
IN_JSON(PlayerFlameModel)
IN_JSON(RecuperarChamaResultModel)

}
