/*
 * Applies IN_JSON to the settings that concern the game as a whole; GlobalConfigModel comes last,
 * after the records that it holds.
 */
#include "wire/config/GlobalConfig.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(GlobalConfigRateUsModel)
IN_JSON(ModalGrupoFacebookConfigModel)
IN_JSON(ModalGoToSocialConfigModel)
IN_JSON(CalendarIncentiveModalConfigModel)
IN_JSON(CampanhaConfigModel)
IN_JSON(SettingsConfigModel)
IN_JSON(BecomeVerifiedConfigModel)
IN_JSON(FeedConfigModel)
IN_JSON(MissionConfigModel)
IN_JSON(PalavraConfigModel)
IN_JSON(HardModeConfigModel)
IN_JSON(AdBlockerConfigModel)
IN_JSON(GlobalConfigModel)

}
