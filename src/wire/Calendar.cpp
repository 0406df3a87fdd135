/*
 * Invokes IN_JSON for the four records that Calendar.h declares.
 */
#include "wire/Calendar.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(GameMode)
IN_JSON(CalendarioDiaModel)
IN_JSON(CalendarioModel)
IN_JSON(DailyPuzzleStatisticsModel)

}
