/*
 * Compiles the JSON descriptions of the flame and of the answer to its recovery.
 */
#include "wire/Flame.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PlayerFlameModel)
IN_JSON(RecuperarChamaResultModel)

}
