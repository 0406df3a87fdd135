/*
 * Supplies the JSON conversion for the Rungle ladder, its steps, the play and the results.
 */
#include "wire/puzzle/Rungle.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(RungleFase)
IN_JSON(RungleModel)
IN_JSON(PlayerRunglePlay)
IN_JSON(PlayerRunglePlayResult)
IN_JSON(PlayerRungleCompleteDailyResult)
IN_JSON(PlayerRungleCompleteUnlimitedResult)

}
