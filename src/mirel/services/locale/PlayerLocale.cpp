/*
 * Keeps MustReloadCountry in step: a new language raises it, and a new country clears it.
 */
#include "mirel/services/locale/PlayerLocale.h"

namespace Mirel::Locale {

void PlayerLocale::SetLanguage(Locale::Language language) {
  Language = std::move(language);
  MustReloadCountry = true;
}

void PlayerLocale::SetCountry(Locale::Country country) {
  Country = std::move(country);
  MustReloadCountry = false;
}

}
