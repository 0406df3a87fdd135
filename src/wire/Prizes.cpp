/*
 * Compiles the JSON descriptions of prizes, the piggy bank and promo codes, and of the answers to
 * claims.
 */
#include "wire/Prizes.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PrizeItemModel)
IN_JSON(PrizeCollectableModel)
IN_JSON(PrizeModel)
IN_JSON(PrizesListModel)
IN_JSON(ClaimPrizeResult)
IN_JSON(FixedMissionClaimResultModel)
IN_JSON(FixedMissionClaimAllResultModel)
IN_JSON(PlayerPiggyBankModel)
IN_JSON(PiggyBankClaimResultModel)
IN_JSON(RewardDrawResultItemModel)
IN_JSON(PromoCodeResultModel)

}
