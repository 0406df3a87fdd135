/*
 * Supplies the JSON conversion for the Permuto puzzle, its words, the play and the results.
 */
#include "wire/puzzle/Permuto.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PermutoWordModel)
IN_JSON(PermutoModel)
IN_JSON(PlayerPermutoPlay)
IN_JSON(PlayerPermutoPlayResult)
IN_JSON(PlayerPermutoCompleteDailyResult)
IN_JSON(PlayerPermutoCompleteUnlimitedResult)

}
