/*
 * Applies IN_JSON to the records that Config.h declares itself; those from its included headers
 * have their own .cpp files.
 */
#include "wire/config/Config.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(EnvConfigModel)
IN_JSON(TutorialConfigModel)
IN_JSON(ChamaConfigModel)
IN_JSON(AppsFlyerConfigModel)
IN_JSON(LevelConfigModel)
IN_JSON(OnboardingConfigModel)
IN_JSON(SaveProgressModalModel)
IN_JSON(HomeConfigModel)
IN_JSON(SocialConfigModel)
IN_JSON(AbTestsConfigModel)
IN_JSON(ConfigModel)

}
