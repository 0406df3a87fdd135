/*
 * Compiles the JSON description of an event for analytics.
 */
#include "wire/api/AnalyticsEvent.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(AnalyticsEvent)

}
