#pragma once
#include <string>
#include <string_view>

namespace Server {

class Registry;

// The lists of languages and countries.
void RegisterLocale(Registry&);

// The place of a language among those that the server speaks. English is first, and stands in for all others.
int LanguageNumber(std::string_view code);
const std::string& SpokenLanguage(std::string_view code);

}
