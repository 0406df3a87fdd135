/*
 * Compiles the JSON descriptions of the wallet and of uncollected coins.
 */
#include "wire/Wallet.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(ReceivableModel)
IN_JSON(WalletModel)

}
