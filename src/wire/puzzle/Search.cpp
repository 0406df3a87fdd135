/*
 * Supplies the JSON conversion for the word search, from single letters up to the puzzle, and for
 * its plays and results.
 */
#include "wire/puzzle/Search.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PositionCoordinate)
IN_JSON(SearchLetter)
IN_JSON(SearchWord)
IN_JSON(SearchModel)
IN_JSON(PlayerWordSearchPlayWordInfo)
IN_JSON(PlayerSearchPlay)
IN_JSON(PlayerSearchPlayRequest)
IN_JSON(PlayerSearchPlayResult)
IN_JSON(PlayerSearchPlayCompleteDailyResult)
IN_JSON(PlayerSearchPlayCompleteUnlimitedResult)

}
