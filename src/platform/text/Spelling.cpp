/*
 * Spells words for tiles and for a keyboard with few accents. OnTiles lowers a text and writes out
 * ligatures, and umlauts for German. Typed starts from that result and takes accents off letters
 * that have no key. CanType then tells whether keys exist for all that is left.
 */
#include "platform/text/Spelling.h"

#include <unicode/normalizer2.h>

#include "platform/text/Culture.h"

namespace Platform {

namespace {

using Replacement = std::pair<char32_t, std::u32string_view>;

constexpr Replacement Ligatures[] = {{U'œ', U"oe"}, {U'æ', U"ae"}, {U'ß', U"ss"}, {U'ĳ', U"ij"}};
constexpr Replacement Umlauts[] = {{U'ä', U"ae"}, {U'ö', U"oe"}, {U'ü', U"ue"}};

std::u32string KeysOf(std::string_view language) {
  const std::u32string latin = U"abcdefghijklmnopqrstuvwxyz";
  if (language == "ru") return U"абвгдежзийклмнопрстуфхцчшщыьэюя";
  if (language == "tr") return latin + U"çğıöşü";
  if (language == "es") return latin + U"ñ";
  return latin;
}

void Replace(Letters& text, std::span<const Replacement> replacements) {
  // The search goes on from the same place. It ends because no replacement contains the letter it
  // replaces.
  for (auto [letter, by] : replacements)
    for (auto place = text.Codes.find(letter); place != std::u32string::npos; place = text.Codes.find(letter, place))
      text.Codes.replace(place, 1, by);
}

// The full decomposition begins with the base letter, so "é" gives "e". Letters without one, such
// as "ø", stay.
char32_t WithoutAccent(char32_t letter) {
  auto status = U_ZERO_ERROR;
  icu::UnicodeString parts;
  bool hasParts = icu::Normalizer2::getNFDInstance(status)->getDecomposition(UChar32(letter), parts);
  return hasParts ? char32_t(parts.char32At(0)) : letter;
}

}

Spelling::Spelling(std::string_view language)
    : Culture(Culture::Of(language, "")), keys_(KeysOf(language)), spellsOutUmlauts_(language == "de") {}

Letters Spelling::OnTiles(std::string_view text) const {
  // Lowering comes first, because the tables have small letters only.
  auto tiles = Letters(text).Lower(Culture);
  Replace(tiles, Ligatures);
  if (spellsOutUmlauts_) Replace(tiles, Umlauts);
  return tiles;
}

Letters Spelling::Typed(std::string_view text) const {
  auto typed = OnTiles(text);
  for (char32_t& letter : typed)
    if (!HasKey(letter) && IsLetter(letter)) letter = WithoutAccent(letter);
  return typed;
}

bool Spelling::HasKey(char32_t smallLetter) const { return keys_.contains(smallLetter); }

bool Spelling::CanType(const Letters& typed) const {
  return std::ranges::all_of(typed, [this](char32_t letter) { return HasKey(letter); });
}

}
