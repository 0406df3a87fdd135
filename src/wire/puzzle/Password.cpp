/*
 * Supplies the JSON conversion for the Password puzzle, both forms of its play and the results.
 */
#include "wire/puzzle/Password.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PasswordModel)
IN_JSON(PlayerPasswordPlay)
IN_JSON(PlayerPasswordPlayRequest)
IN_JSON(PlayerPasswordPlayResult)
IN_JSON(PlayerPasswordCompleteDailyResult)
IN_JSON(PlayerPasswordCompleteUnlimitedResult)

}
