#pragma once
#include <string>
#include <string_view>

namespace Server {

class Registry;

// Registers the lists of languages and countries.
void RegisterLocale(Registry&);

// Returns the position of a language in the server's list. Every language that isn't in it gets that of English, the
// first.
int LanguageNumber(std::string_view code);
const std::string& SpokenLanguage(std::string_view code);

}
