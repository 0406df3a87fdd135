#pragma once
#include <string>
#include <string_view>

namespace Server {

class Registry;

void RegisterLocale(Registry&);

// A language that isn't in the server's list gets the position of English, the first.
int LanguageNumber(std::string_view code);
const std::string& SpokenLanguage(std::string_view code);

}
