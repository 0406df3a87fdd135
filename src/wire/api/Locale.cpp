/*
 * Compiles the JSON descriptions of languages, countries and their lists.
 */
#include "wire/api/Locale.h"

#include "wire/InJson.h"

namespace Wire {

IN_JSON(Language)
IN_JSON(LanguagesList)
IN_JSON(Country)
IN_JSON(CountriesList)

}
