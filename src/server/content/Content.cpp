/*
 * Checks whether a language's folder has a path, and chooses English if it doesn't.
 */
#include "server/content/Content.h"

namespace Server {

// The code becomes a folder name, so it must be two small letters, such as "de"; "DE" and "../"
// fail.
static bool IsLanguageCode(std::string_view code) {
  return code.size() == 2 && std::ranges::all_of(code, [](char letter) { return letter >= 'a' && letter <= 'z'; });
}

bool Content::Has(std::string_view path, std::string_view language) const {
  return path.empty() || (IsLanguageCode(language) && Folder.Exists(fmt::format("{}/{}", language, path)));
}

std::string Content::LanguageWith(std::string_view path, std::string_view language) const {
  return Has(path, language) ? std::string(language) : "en";
}

}
