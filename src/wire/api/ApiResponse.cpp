/*
 * Compiles the JSON description of the answer without a record.
 */
#include "wire/api/ApiResponse.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(ApiResponseModel<>)

}
