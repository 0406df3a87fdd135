#pragma once
#include "wire/Record.h"

namespace Wire {

struct Language {
  std::string Code;  // two letters in lower case
  std::string Name;
};
RECORD(Language, Code, Name)

struct LanguagesList {
  std::vector<Language> Languages;
};
RECORD(LanguagesList, Languages)

struct Country {
  std::string Code;  // two letters in lower case
  std::string Name;  // the name in the player's language
};
RECORD(Country, Code, Name)

struct CountriesList {
  std::vector<Country> Countries;
};
RECORD(CountriesList, Countries)

}
