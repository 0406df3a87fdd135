#include "wire/Wallet.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(ImageModel)
IN_JSON(BadgeModel)
IN_JSON(RewardModel)
IN_JSON(ReceivableModel)
IN_JSON(WalletModel)

}
