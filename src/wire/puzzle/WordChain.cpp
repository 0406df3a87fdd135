/*
 * Supplies the JSON conversion for the word chain, its expressions, the play, the results and the
 * record for test plays.
 */
#include "wire/puzzle/WordChain.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(WordChainWordModel)
IN_JSON(WordChainExpressionModel)
IN_JSON(WordChainModel)
IN_JSON(PlayerWordChainPlayResposta)
IN_JSON(PlayerWordChainPlay)
IN_JSON(PlayerWordChainPlayResult)
IN_JSON(PlayerWordChainCompleteDailyResult)
IN_JSON(PlayerWordChainCompleteUnlimitedResult)
IN_JSON(WordChainPlayTestRecord)

}
