/*
 * Supplies the JSON conversion for the Hashtag board, its words, both forms of the play and the
 * results.
 */
#include "wire/puzzle/Hashtag.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(HashtagWordModel)
IN_JSON(HashtagModel)
IN_JSON(PlayerHashtagPlay)
IN_JSON(PlayerHashtagComplete)
IN_JSON(PlayerHashtagPlayResult)
IN_JSON(PlayerHashtagCompleteDailyResult)
IN_JSON(PlayerHashtagCompleteUnlimitedResult)

}
