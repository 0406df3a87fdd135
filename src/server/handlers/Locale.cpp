/*
 * Lists the languages under their own names, and the countries as ICU names them in the caller's
 * language.
 */
#include "server/handlers/Locale.h"

#include <unicode/locid.h>

#include "platform/text/Culture.h"

namespace Server {

Wire::LanguagesList ListLanguages() {
  return {{
      {"en", "English"},
      {"pt", "Português"},
      {"de", "Deutsch"},
      {"es", "Español"},
      {"it", "Italiano"},
      {"fr", "Français"},
      {"nl", "Nederlands"},
      {"ru", "Русский"},
      {"tr", "Türkçe"},
  }};
}

Wire::CountriesList ListCountries(const Call& call) {
  auto language = icu::Locale(call.Language.c_str());
  const auto& invariant = Culture::Invariant();

  Wire::CountriesList list;
  // ICU ends its array of codes with a null pointer.
  for (const char* const* code = icu::Locale::getISOCountries(); *code; ++code) {
    icu::UnicodeString name;
    icu::Locale("", *code).getDisplayCountry(language, name);
    // Uses the invariant culture, since Turkish rules would turn the "I" of "IT" into a dotless
    // one.
    auto& country = list.Countries.emplace_back(invariant.Lower(*code));
    name.toUTF8String(country.Name);
  }
  // Sorted by the caller's culture, as plain byte order would put accented initials last.
  std::ranges::sort(list.Countries, Culture::Of(call.Language, call.Country).Before(), &Wire::Country::Name);
  return list;
}

}
