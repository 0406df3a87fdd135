/*
 * Supplies the JSON conversion for the crossword, its dimensions and entries, and the player's
 * plays and results.
 */
#include "wire/puzzle/Crossword.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(CrosswordDimensao)
IN_JSON(CrosswordCifra)
IN_JSON(CrosswordModel)
IN_JSON(PlayerCrosswordPlay)
IN_JSON(PlayerCrosswordPlayResult)
IN_JSON(PlayerCrosswordCompleteDailyResult)
IN_JSON(PlayerCrosswordCompleteUnlimitedResult)

}
