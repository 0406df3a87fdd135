#pragma once
#include "server/api/Call.h"
#include "wire/api/Locale.h"

namespace Server {

Wire::LanguagesList ListLanguages();
// As the asking player's language calls them, in its order.
Wire::CountriesList ListCountries(const Call&);

}
