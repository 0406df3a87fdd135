/*
 * Finds the spelling of a language by the name of its folder, and turns phrases into what the
 * game's keyboard can type.
 */
#include "server/content/Language.h"

namespace Server {

Spelling SpellingOf(const std::filesystem::path& languageFolder) {
  return Spelling(languageFolder.filename().string());
}

std::optional<std::string> TypedPhrase(std::string_view phrase, const Spelling& spelling) {
  auto typed = spelling.Typed(phrase);
  std::erase_if(typed.Codes, [](char32_t sign) { return sign == U'\'' || sign == U'’'; });
  std::ranges::replace(typed, U'-', U' ');

  auto hasKey = [&](char32_t sign) { return sign == U' ' || spelling.HasKey(sign); };
  // A phrase of nothing but apostrophes is empty by now and is refused as well.
  if (typed.Empty() || !std::ranges::all_of(typed, hasKey)) return {};
  return typed.ToString();
}

}
