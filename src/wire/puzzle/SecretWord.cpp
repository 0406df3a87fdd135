/*
 * Supplies the JSON conversion for the secret word puzzle, its word list, the attempts, the plays
 * and the results.
 */
#include "wire/puzzle/SecretWord.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(SecretWordWordModel)
IN_JSON(SecretWordModel)
IN_JSON(SecretWordAttempt)
IN_JSON(PlayerSecretWordPlay)
IN_JSON(PlayerSecretWordPlayRequest)
IN_JSON(PlayerSecretWordPlayResult)
IN_JSON(PlayerSecretWordCompleteDailyResult)
IN_JSON(PlayerSecretWordCompleteUnlimitedResult)

}
