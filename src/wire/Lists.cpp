/*
 * Compiles the JSON descriptions of the badge list and of dictionary changes.
 */
#include "wire/Lists.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(BadgesModel)
IN_JSON(RespostaComNormalizacaoMin)
IN_JSON(PaginationMin)
IN_JSON(PalavraList)

}
