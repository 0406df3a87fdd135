#pragma once
#include <string>
#include <string_view>

namespace Server::Consensus {

// Adds a Turkish suffix, given as it follows an "a" ("lar", "ı", "dan"), in the shape that suits the stem.
std::string WithSuffix(std::string_view stem, std::string_view suffix);

}
