/*
 * Compiles the JSON descriptions of images, badges and rewards.
 */
#include "wire/Reward.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(ImageModel)
IN_JSON(BadgeModel)
IN_JSON(RewardModel)

}
