/*
 * Supplies the JSON conversion for the Tangle puzzle, its steps, both forms of the play and the
 * results.
 */
#include "wire/puzzle/Tangle.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(TangleEtapa)
IN_JSON(TangleModel)
IN_JSON(PlayerTanglePlay)
IN_JSON(PlayerTanglePlayRequest)
IN_JSON(PlayerTanglePlayResult)
IN_JSON(PlayerTangleCompleteDailyResult)
IN_JSON(PlayerTangleCompleteUnlimitedResult)

}
