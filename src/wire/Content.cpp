/*
 * Invokes IN_JSON for the six records of Content.h, but not for its enumerations.
 */
#include "wire/Content.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(NewsMessageModel)
IN_JSON(NewsMessageListModel)
IN_JSON(PlayTestOfferModel)
IN_JSON(PlayTestOfferSurveyModel)
IN_JSON(ConsensusSurveyModel)
IN_JSON(PlayerConsensusSurveyModel)

}
