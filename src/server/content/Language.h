#pragma once
#include <filesystem>
#include <optional>
#include <string>

#include "platform/text/Spelling.h"
#include "server/Server.h"

namespace Server {

// A folder of content is named by its language's code.
Spelling SpellingOf(const std::filesystem::path& languageFolder);

// An answer of several words as it is typed: small letters and blanks. A hyphen is a blank, an apostrophe nothing.
// None if a key is missing.
std::optional<std::string> TypedPhrase(std::string_view phrase, const Spelling&);

}
