/*
 * Applies IN_JSON to the records of the ad settings, each after the records that it contains or
 * derives from, with AdsConfigModel as the last.
 */
#include "wire/config/AdsConfig.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(AdsConfigAdUnitModel)
IN_JSON(AdsConfigBidFloorUnitModel)
IN_JSON(BaseAdsConfigModel)
IN_JSON(AdsConfigBannerPlacementModel)
IN_JSON(AdsConfigBannerPuzzlePlacementModel)
IN_JSON(AdsConfigBannerModel)
IN_JSON(AdsConfigInterPostPuzzlePlacementModel)
IN_JSON(AdsConfigInterstitialModel)
IN_JSON(AdsConfigRwdPlacementModel)
IN_JSON(AdsConfigRwdFreeCoinsPlacementModel)
IN_JSON(AdsConfigRewardedModel)
IN_JSON(ReplaceRwdInterConfigModel)
IN_JSON(AdsConfigModel)

}
