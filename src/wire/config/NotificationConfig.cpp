/*
 * Applies IN_JSON to the notification records, with NotificationConfigModel after its parts.
 */
#include "wire/config/NotificationConfig.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(NotificationChannelModel)
IN_JSON(NotificationConfigElementMirelConfig)
IN_JSON(NotificationBuilderModel)
IN_JSON(NotificationConfigModel)

}
