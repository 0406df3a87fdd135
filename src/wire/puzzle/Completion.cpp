/*
 * Applies IN_JSON to BasePuzzlePlay, the header's only record that isn't a template.
 */
#include "wire/puzzle/Completion.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(BasePuzzlePlay)

}
