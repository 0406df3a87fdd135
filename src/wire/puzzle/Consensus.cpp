/*
 * Supplies the JSON conversion for the Consensus question and its answers, for the play in both
 * its forms, and for the results.
 */
#include "wire/puzzle/Consensus.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(ConsensusWordModel)
IN_JSON(ConsensusResposta)
IN_JSON(ConsensusModel)
IN_JSON(PlayerConsensusPlayResposta)
IN_JSON(BaseConsensusPlay)
IN_JSON(PlayerConsensusPlay)
IN_JSON(PlayerConsensusPlayRequest)
IN_JSON(PlayerConsensusPlayResult)
IN_JSON(PlayerConsensusCompleteDailyResult)
IN_JSON(PlayerConsensusCompleteUnlimitedResult)

}
