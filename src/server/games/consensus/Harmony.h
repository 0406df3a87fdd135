#pragma once
#include <string>
#include <string_view>

namespace Server::Consensus {

// The suffix is given in its form after an "a" ("lar", "ı", "dan"), and changes its vowels to match the stem.
std::string WithSuffix(std::string_view stem, std::string_view suffix);

}
