/*
 * Supplies the JSON conversion for the Connected puzzle, its groups and words, and the player's
 * plays and results.
 */
#include "wire/puzzle/Connected.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(ConnectedGroupModel)
IN_JSON(ConnectedWordModel)
IN_JSON(ConnectedModel)
IN_JSON(PlayerConnectedPlay)
IN_JSON(PlayerConnectedPlayResult)
IN_JSON(PlayerConnectedCompleteDailyResult)
IN_JSON(PlayerConnectedCompleteUnlimitedResult)

}
