/*
 * Compiles the JSON description of the record that a login brings.
 */
#include "wire/Login.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(PlayerLoginModel)

}
