/*
 * Lists the server's languages and the world's countries, and maps a language code to its position
 * in the list. The country names come from ICU and are sorted by the rules of the caller's
 * culture.
 */
#include "server/locale/Locale.h"

#include <unicode/locid.h>

#include "platform/text/Culture.h"
#include "server/api/Registry.h"
#include "wire/api/DovraApiEndpoint.h"
#include "wire/api/Locale.h"

namespace Server {

namespace {

// New languages are added at the end, because the tables store a language's position in this list.
const std::vector<Wire::Language> Languages{
    {"en", "English"},  {"pt", "Português"},  {"de", "Deutsch"}, {"es", "Español"}, {"it", "Italiano"},
    {"fr", "Français"}, {"nl", "Nederlands"}, {"ru", "Русский"}, {"tr", "Türkçe"},
};

Wire::LanguagesList ListLanguages() { return {Languages}; }

// The names and their order are those of the caller's language.
Wire::CountriesList ListCountries(const Call& call) {
  auto language = icu::Locale(call.Language.c_str());
  const auto& invariant = Culture::Invariant();

  Wire::CountriesList list;
  // ICU ends this array with a null pointer, so no count is needed.
  for (const char* const* code = icu::Locale::getISOCountries(); *code; ++code) {
    icu::UnicodeString name;
    // A locale with a country but no language yields the country's name alone: "DE" becomes
    // "Allemagne" for a French caller.
    icu::Locale("", *code).getDisplayCountry(language, name);
    // The invariant culture keeps codes the same for all callers. Turkish rules would turn the "I"
    // of "IT" into a dotless letter.
    auto& country = list.Countries.emplace_back(invariant.Lower(*code));
    name.toUTF8String(country.Name);
  }
  std::ranges::sort(list.Countries, Culture::Of(call.Language, call.Country).Before(), &Wire::Country::Name);
  return list;
}

}

int LanguageNumber(std::string_view code) {
  // Only an exact match counts, so "PT" and "pt-BR" both end up as English.
  auto found = std::ranges::find(Languages, code, &Wire::Language::Code);
  return found == Languages.end() ? 0 : int(found - Languages.begin());
}

const std::string& SpokenLanguage(std::string_view code) { return Languages[LanguageNumber(code)].Code; }

void RegisterLocale(Registry& registry) {
  registry.Add(Wire::DovraApiEndpoint.LanguageList, ListLanguages);
  registry.Add(Wire::DovraApiEndpoint.CountryList, ListCountries);
}

}
