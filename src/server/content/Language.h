#pragma once
#include <filesystem>
#include <optional>
#include <string>

#include "platform/text/Spelling.h"
#include "server/Server.h"

namespace Server {

// Returns the spelling of a language. The folder is named after the language's code.
Spelling SpellingOf(const std::filesystem::path& languageFolder);

// A hyphen becomes a blank, and an apostrophe is left out. Returns nothing if the keyboard lacks one of the letters.
std::optional<std::string> TypedPhrase(std::string_view phrase, const Spelling&);

}
