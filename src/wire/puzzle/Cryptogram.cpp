/*
 * Supplies the JSON conversion for the cryptogram and its cells, the play, the play's request form
 * and the results.
 */
#include "wire/puzzle/Cryptogram.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(CryptogramCell)
IN_JSON(CryptogramModel)
IN_JSON(PlayerCryptogramPlay)
IN_JSON(PlayerCryptogramPlayRequest)
IN_JSON(PlayerCryptogramPlayResult)
IN_JSON(PlayerCryptogramCompleteDailyResult)
IN_JSON(PlayerCryptogramCompleteUnlimitedResult)

}
