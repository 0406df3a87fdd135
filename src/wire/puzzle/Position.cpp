/*
 * Supplies the JSON conversion for the position that several puzzles share.
 */
#include "wire/puzzle/Position.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PositionModel)

}
